import { useSyncExternalStore } from "react";
import type { Wishes } from "./Wishes";

/** Whether the customer has asked for something that the basket may not hold yet. */
export function useIsFilling({ wishes }: { wishes: Wishes }): boolean {
  const read = () => Object.values(wishes.getState()).some((wish) => wish && wish.asked > 0);
  return useSyncExternalStore(wishes.subscribe, read, read);
}
