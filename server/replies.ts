import { type BaseToSC, ProtoId } from '../src/Modules/Net/Proto';
import { noReply, Refusal } from './area';
import { textId } from './tables';

/** The reply to a request, with a handler's answer in it; null for a request that has none. */
export function replyTo(tos: BaseToSC, answer: unknown): BaseToSC | null {
  const reply = ProtoId.GetTocById(tos.GetProtoId());
  if (!reply || answer === noReply) return null;
  const data = answer instanceof Refusal ? answer.data : answer;
  for (const name in data as object) {
    if (!(name in reply)) throw new Error(`${reply.constructor.name} has no field "${name}"`);
  }
  return Object.assign(reply, repeated(tos, reply), answer instanceof Refusal ? refused(answer, reply) : answer);
}

/** Says that the server is in trouble. A reply that can't say no stays away: empty, it would pass for the truth. */
export function failureOf(tos: BaseToSC): BaseToSC | null {
  const reply = replyTo(tos, new Refusal('服务器开小差了，请稍后再试', {}));
  const fields = reply?.GetParamType() ?? {};
  return 'succ' in fields || 'error' in fields ? reply : null;
}

/** A reply names what the request named. */
function repeated(tos: BaseToSC, reply: BaseToSC) {
  const [asked, answered] = [tos.GetParamType(), reply.GetParamType()];
  const isShared = (name: string) => name in asked && JSON.stringify(asked[name]) === JSON.stringify(answered[name]);
  return Object.fromEntries(Object.entries(tos).filter(([name]) => name !== 'reason' && isShared(name)));
}

function refused({ text, data }: Refusal, reply: BaseToSC) {
  const id = typeof text === 'string' && text ? textId(text) : Number(text);
  return 'error' in reply ? { error: id, ...data } : { succ: false, reason: id ? { id } : null, ...data };
}
