import type { KeyValueStorage } from "../../platform";

/**
 * The browser's storage writes at once: what the app has asked for is kept even if it restarts before the
 * promise settles.
 */
export function keyValueStorage(name: string): KeyValueStorage {
  const at = (key: string) => `${name}:${key}`;
  return {
    getItem: async (key) => localStorage.getItem(at(key)),
    setItem: async (key, value) => localStorage.setItem(at(key), value),
    removeItem: async (key) => localStorage.removeItem(at(key)),
  };
}

/** With the app go its web pages, whose own storage lies beside its. What the phone remembers stays. */
export function clearStorage(): void {
  for (const key of Object.keys(localStorage)) {
    if (!key.startsWith("phone:")) localStorage.removeItem(key);
  }
  sessionStorage.clear();
}
