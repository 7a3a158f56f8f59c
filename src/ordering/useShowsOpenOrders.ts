import { useEffect } from "react";

/** The open checkouts, by the kind of their orders. */
const checkouts = new Set<{ kind: string }>();

export const showsOpenOrders = (kind: string): boolean => [...checkouts].some((one) => one.kind === kind);

/** For a checkout that shows an open order, with the ways on, in place of itself: no alert covers it to say the same. */
export function useShowsOpenOrders({ name: kind }: { name: string }): void {
  useEffect(() => {
    const checkout = { kind };
    checkouts.add(checkout);
    return () => void checkouts.delete(checkout);
  }, [kind]);
}
