import { getInstance } from '../Common';
import { Button } from '../engine';
import { SoundManager } from '../Modules/Sound/SoundManager';

Button.playSound = type => getInstance(SoundManager).PlaySound(type);
