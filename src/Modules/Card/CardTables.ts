import { sumOf } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { p_card } from '../Net/Proto';

const qualityNames: Record<number, string> = { 2: 'R', 3: 'SR', 4: 'SSR', 5: 'SP' };

const tables = () => config();

/** What `CardManager` can tell from the tables alone, whoever owns the card. */
export abstract class CardTables extends BaseManager {
  private _maxManageLevel = 0;

  GetCardConfig(cardId: number) {
    return tables().GetConfigByIdAync('card', cardId);
  }

  GetCardQualityString(quality: number): string {
    return qualityNames[quality] ?? '';
  }

  /** The names of these attributes, and `sep` as the last element. */
  GetKeysString(keysList: number[], sep: string): string[] {
    return [...keysList.flatMap(id => tables().GetConfigByIdAync('AttributeData', id)?.attributeName ?? []), sep];
  }

  // Levels, stages and stars

  /** The first row of this stage, of whichever card. */
  GetCardStageConfig(stage: number) {
    return tables().GetConfigByIdAync('card_stage', stage, 'stage');
  }

  GetMaxLevel(stage: number): number {
    return this.GetCardStageConfig(stage)?.need_lv ?? 0;
  }

  /** Null above the card's top stage. */
  GetAdvanceCfg(cardId: number, advanceLevel: number) {
    return tables().GetConfigByKeysAync('card_stage', [cardId, advanceLevel], ['card_id', 'stage'], false);
  }

  /** Null above the card's last star. */
  GetStarCfg(cardId: number, starLevel: number) {
    return tables().GetConfigByKeysAync('card_star', [cardId, starLevel], ['card_id', 'star'], false);
  }

  /** -1 for a level without a price. */
  GetLevelUpNeedGold(cardId: number, level: number): number {
    const quality = this.GetCardConfig(cardId)?.quality ?? 0;
    return tables().GetConfigByIdAync('card_level', level, 'level', false)?.need_exp[quality - 1] ?? -1;
  }

  /** Also where the stage doesn't allow ten more. */
  GetLevelUp10NeedGold(cardId: number, { level }: Pick<p_card, 'level'>): number {
    const prices = Array.from({ length: 10 }, (_, i) => this.GetLevelUpNeedGold(cardId, level + i));
    return sumOf(prices, price => Math.max(0, price));
  }

  GetCardLvUpCoinDelta(cardId: number, pCard: p_card): number {
    return this.GetLevelUpNeedGold(cardId, pCard.level) - pCard.exp;
  }

  GetCardLvUp10CoinDelta(cardId: number, pCard: p_card): number {
    return this.GetLevelUp10NeedGold(cardId, pCard) - pCard.exp;
  }

  // Fetters and jobs

  GetCardFetters(cardId: number) {
    return this.GetCardConfig(cardId)?.fetters.map(id => tables().GetConfigByIdAync('card_fetter', id)) ?? [];
  }

  GetCardIdsByFetter(fetterId: number): number[] {
    return rowsOf('card').flatMap(({ id, fetters }) => (fetters.includes(fetterId) ? id : []));
  }

  getJob(jobId: number) {
    return tables().GetConfigByIdAync('card_job', jobId);
  }

  GetCardSkillByJob(jobId: number) {
    const job = this.getJob(jobId);
    return job && tables().GetConfigByIdAync('card_skill', job.skillId);
  }

  GetCardSkills(cardId: number) {
    return this.GetCardConfig(cardId)?.jobs.map(job => this.GetCardSkillByJob(job)) ?? [];
  }

  hasActivateSameLayerJob(cardInfo: p_card, jobId: number): boolean {
    const job = this.getJob(jobId);
    return !!job && !!cardInfo.active_job?.some(id => this.getJob(id)?.layer === job.layer);
  }

  // Manage levels

  get CardMaxManageLevel(): number {
    this._maxManageLevel ||= Math.max(0, ...rowsOf('card_manage_level').map(row => row.level));
    return this._maxManageLevel;
  }

  /** All the experience that it takes to get there. */
  GetManagerExpByLevel(level: number): number {
    return this.manageRow(level)?.total_exp ?? 0;
  }

  GetCardManageLevelByManageExp(exp: number): number {
    for (let level = 0; level < this.CardMaxManageLevel; level++) {
      if (exp >= this.GetManagerExpByLevel(level) && exp < this.GetManagerExpByLevel(level + 1)) return level;
    }
    return this.CardMaxManageLevel;
  }

  manageRow(level: number) {
    return tables().GetConfigByIdAync('card_manage_level', level, 'level', false);
  }
}
