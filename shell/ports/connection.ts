/*
 * Tells whether the browser is online, and calls a listener on either change until the returned
 * remove is called.
 */
import type { Connection } from "../../platform";

export const connection: Connection = {
  isOnline: () => navigator.onLine,
  onChange(listener) {
    const events = ["online", "offline"] as const;
    for (const event of events) window.addEventListener(event, listener);
    return {
      remove: () => {
        for (const event of events) window.removeEventListener(event, listener);
      },
    };
  },
};
