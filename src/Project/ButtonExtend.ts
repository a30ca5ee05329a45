import { callFeature } from '../Common';
import { Button } from '../engine';

Button.playSound = type => callFeature('SoundManager', 'PlaySound', type);
