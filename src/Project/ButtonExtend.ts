import { Button } from '../engine';
import { callFeature } from './joins';

Button.playSound = type => callFeature('SoundManager', 'PlaySound', type);
