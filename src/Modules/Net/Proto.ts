import type { BaseToSC } from './BaseToSC';
import { ids, replies, requests, structs } from './generated/messages';

export type { BaseToSC } from './BaseToSC';
export * from './generated/messages';

const create = (table: Record<string, new () => BaseToSC>, key: number | string) => {
  const cls = table[key];
  return cls ? new cls() : null;
};

function GetTosById<I extends keyof typeof requests>(id: I): InstanceType<(typeof requests)[I]>;
function GetTosById(id: number): BaseToSC | null;
function GetTosById(id: number) {
  return create(requests, id);
}

/** The id of every message under the name of its class, and what makes empty ones. */
export const ProtoId = {
  ...ids,
  GetTosById,
  GetTocById: (id: number): BaseToSC | null => create(replies, id),
  GetStructByName: (name: string): BaseToSC | null => create(structs, name),
};
