import { getStringValueForKey } from "../utils/getStringValueForKey";

/** An entry of a list to choose from: a record, or a plain text. */
export type SelectableItem = string | number | object;

/** The field of a record, or a function of it. */
export type ItemKey = string | ((item: never) => unknown);

export const readItem = (item: unknown, key?: ItemKey): string =>
  getStringValueForKey(item, key as string | undefined);

/** Ids are compared as texts, so that 12 and "12" are the same. An id may stand for its item. */
export const isSameItem = (one: unknown, other: unknown, idKey?: ItemKey): boolean =>
  readItem(one, idKey) === readItem(other, idKey);

export const isDisabled = (item: SelectableItem): boolean =>
  typeof item === "object" && "isDisabled" in item && Boolean(item.isDisabled);
