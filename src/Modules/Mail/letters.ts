/** What a letter tells of itself. */
import type { p_letter } from '../Net/Proto';
import { LetterState } from './enums';

export const isUnread = (letter: p_letter) => letter.has_read === LetterState.Unread;

export const hasAttachment = (letter: p_letter) => !!letter.attachment?.length;

/** A letter with attachments stays unread until they are taken. */
export const isClaimable = (letter: p_letter) => isUnread(letter) && hasAttachment(letter);
