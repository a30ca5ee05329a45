import { FaceOff } from '../kit/faceOff';

export default <FaceOff />;
