/** What the tables say of a card's way through the manage levels. */
import { cards } from '../Card/CardManager';
import { config } from '../Config/ConfigManager';
import type { p_card } from '../Net/Proto';

export const courseOf = (type: number) => config().GetConfigByIdAync('train', type);

/** What a whole training of this type gives. */
export const expOfCourse = (type: number) => courseOf(type)?.exp ?? 0;

export const totalExpOf = ({ mng_lv, mng_exp }: p_card) => cards().GetManagerExpByLevel(mng_lv) + mng_exp;

export const levelAt = (totalExp: number) => cards().GetCardManageLevelByManageExp(totalExp);

export const canLearn = (cardId: number) => cards().GetCardManageLevel(cardId) < cards().CardMaxManageLevel;
