/** Who may do what to whom. The client offers by these rules, and the server decides by them. */
import { EnumGuildJob } from '../Common/enums';
import type { Guild, GuildJob } from '../Config/Tables';

/** Stands among the jobs that can be given. */
export const impeachment = -1;

type Flag = Exclude<keyof GuildJob, 'id'>;

const actions: { id: number; actor: Flag; target: Flag; fromAbove?: true }[] = [
  { id: EnumGuildJob.Leader, actor: 'ChangePresident', target: 'AcceptPresident' },
  { id: impeachment, actor: 'RemoveLeader', target: 'AcceptRemove' },
  { id: EnumGuildJob.SecondLeader, actor: 'ChangeSecondLeader', target: 'AcceptSecond' },
  { id: EnumGuildJob.Senior, actor: 'ChangeSenior', target: 'AcceptSenior', fromAbove: true },
  { id: EnumGuildJob.Junior, actor: 'ChangeJunior', target: 'AcceptJunior', fromAbove: true },
];

/** The jobs that one job may give to another, or `impeachment`, by the rows of the table `Guild`. */
export function actionsOn(rows: Guild[], actorJob: number, targetJob: number): number[] {
  const has = (job: number, flag: Flag) =>
    rows.some(row => row.id === 10 + job && 'RemoveLeader' in row && row[flag] === 1);
  return actions
    .filter(({ actor, target }) => has(actorJob, actor) && has(targetJob, target))
    .filter(({ fromAbove }) => !fromAbove || actorJob > targetJob)
    .map(({ id }) => id);
}

/** The leader and the vice leaders. */
export const isOfficer = (job: number) => job === EnumGuildJob.Leader || job === EnumGuildJob.SecondLeader;

export const mayAdmit = (job: number) => job >= EnumGuildJob.Senior;

export const hasSpecialCharacter = (name: string) => /[ !#$&-*,./:-@[-^`{-~！￥…（）—【】‘；：”“。，、？]/.test(name);

/** In characters. */
export const longest = { name: 8, text: 56 };

export const highestJoinLevel = 999;

/** A row of `Common`: seconds for which a leader must have been away to be impeached. */
export const absenceRow = 189;
