import { useSyncExternalStore } from "react";
import type { Basket } from "./Basket";

/** Whether the server has yet to answer what the customer asks of a basket: what it costs may change with that. */
export function useIsChanging({ wishes, underWay }: Pick<Basket<unknown>, "wishes" | "underWay">): boolean {
  const isWished = () => Object.values(wishes.getState()).some(Boolean);
  const isSent = () => underWay.getState().changes > 0;
  const isWaiting = useSyncExternalStore(wishes.subscribe, isWished, isWished);
  return useSyncExternalStore(underWay.subscribe, isSent, isSent) || isWaiting;
}
