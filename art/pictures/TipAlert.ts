/*
 * Pairs one picture path with the function that draws it.
 */
import { pictures } from '../declare';
import { counter } from './TipAlert/counter';

export default pictures({ 'res/Image/TipAlert/counter.png': counter });
