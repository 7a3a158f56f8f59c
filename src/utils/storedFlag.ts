import { platform } from "../../platform";

const SET = "YES";

/** A mark that outlives the process. Without storage it reads as not set. */
export const storedFlag = (key: string) => ({
  read: async (): Promise<boolean> => (await platform.storage.getItem(key).catch(() => null)) === SET,
  set: (): Promise<void> => platform.storage.setItem(key, SET).catch(() => undefined),
  clear: (): Promise<void> => platform.storage.removeItem(key).catch(() => undefined),
});
