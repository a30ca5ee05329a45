import { Button } from '../engine';
import { sounds } from '../Modules/Sound/SoundManager';

Button.playSound = type => sounds().PlaySound(type);
