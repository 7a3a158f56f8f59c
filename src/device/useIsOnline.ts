import { useSyncExternalStore } from "react";
import { platform } from "../../platform";

function subscribe(listener: () => void): () => void {
  const subscription = platform.connection.onChange(listener);
  return () => subscription.remove();
}

/** Whether the phone has a connection at all. Nobody knows whether it leads anywhere. */
export const useIsOnline = (): boolean =>
  useSyncExternalStore(subscribe, () => platform.connection.isOnline());
