/** Everything that must hold. */
import './check';
