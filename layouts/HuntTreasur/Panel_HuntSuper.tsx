/*
 * Shows the shared Vault for hunt 3, which supplies the whole layout.
 */
import { Vault } from '../kit/vault';

export default <Vault hunt={3} />;
