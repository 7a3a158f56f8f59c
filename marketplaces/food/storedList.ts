import { platform } from "../../platform";

const parse = (stored: string): unknown => {
  try {
    return JSON.parse(stored);
  } catch {
    return undefined;
  }
};

/** What has been shown on this phone already, as a list of keys that outlives the app. */
export async function readStoredList(key: string): Promise<readonly string[]> {
  const list = parse((await platform.storage.getItem(key)) ?? "[]");
  return Array.isArray(list) ? list : [];
}

export const storeList = (key: string, list: readonly string[]): Promise<void> =>
  platform.storage.setItem(key, JSON.stringify(list)).catch(() => undefined);
