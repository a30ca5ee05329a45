/*
 * Maps the file names of the lessons' pictures to their drawings: pointers and bubbles from the
 * overlay, newspaper and keepsakes from the story. Functions that need arguments are wrapped, so
 * they draw only when called.
 */
import { numbered, pictures } from '../declare';
import { fullFigure } from '../figures/figure';
import { kit } from '../kit';
import { colour, gloss } from '../palette';
import { streamer } from '../people';
import { hand, highlight, ring, speech, trailDot } from './Guide/overlay';
import { frontPage, headline, keepsake } from './Guide/story';

/**
 * `headline` gets the numbers 1 to 4 and has one photo for each; a longer series needs more photos
 * first.
 */
export default pictures(
  {
    'res/Image/Guide/shade.png': kit.mask,
    'Guide/hand_01.png': () => hand(0),
    'Guide/hand_02.png': () => hand(14),
    'Guide/xs_03.png': trailDot,
    'Guide/highlight.png': highlight,
    'Guide/ring_outer.png': () => ring(124, gloss.gold[0], 4),
    'Guide/ring_inner.png': () => ring(84, colour.white, 3),
    'Guide/speech_rose.png': () => speech('rose'),
    'Guide/speech_gold.png': () => speech('gold'),
    'res/Image/Opera/hero28.png': () => fullFigure(streamer(2005), false),
    'res/Image/Newspaper/news_0.png': frontPage,
    'res/Image/FakeProps/propSkin_#.png': keepsake,
  },
  numbered(4, n => `res/Image/Newspaper/news_0${n}.png`, headline),
);
