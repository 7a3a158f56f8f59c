import { useEffect, useEffectEvent } from "react";

/** The open checkouts, by the kind of their orders. */
const checkouts = new Set<{ kind: string; lookAgain: () => void }>();

export const showsOpenOrders = (kind: string): boolean => [...checkouts].some((one) => one.kind === kind);

/** An alert has told the end of an order that a checkout may still call open. */
export function lookAgainAtCheckouts(kind: string): void {
  for (const one of checkouts) if (one.kind === kind) one.lookAgain();
}

/** For a checkout that shows an open order, with the ways on, in place of itself: no alert covers it to say the same. */
export function useShowsOpenOrders({ name: kind }: { name: string }, lookAgain?: () => void): void {
  const look = useEffectEvent(() => lookAgain?.());
  useEffect(() => {
    const checkout = { kind, lookAgain: () => look() };
    checkouts.add(checkout);
    return () => void checkouts.delete(checkout);
  }, [kind]);
}
