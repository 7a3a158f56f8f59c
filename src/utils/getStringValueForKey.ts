import { Log } from "./Log";

/** The text that a list shows for an item: its field, a function of it, or the item itself. */
export function getStringValueForKey<Item>(
  item: Item,
  key?: string | ((item: Item) => unknown) | null,
): string {
  const read = typeof key === "function" ? key(item) : key && (item as Record<string, unknown>)?.[key];
  const value = read || item;
  if (typeof value === "object") Log.warn("An item of a list has no text to show");
  return value === undefined || typeof value === "object" ? "" : String(value);
}
