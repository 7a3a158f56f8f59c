import { platform } from "../../platform";

/**
 * A value that outlives the app, of whatever JSON can say. `accept` makes it out of what is stored: that may be
 * missing, or come from an earlier version.
 */
export const storedValue = <Value>(key: string, accept: (stored: unknown) => Value) => ({
  /** Rejects where the phone can't say what is stored. */
  read: async (): Promise<Value> => accept(JSON.parse((await platform.storage.getItem(key)) || "null")),
  /** These always settle: the app goes on without. */
  write: (value: Value): Promise<void> =>
    platform.storage.setItem(key, JSON.stringify(value)).catch(() => undefined),
  clear: (): Promise<void> => platform.storage.removeItem(key).catch(() => undefined),
});
