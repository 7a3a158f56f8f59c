import { useEffect, useEffectEvent, useState } from "react";
import type { OrderKind, Visit } from "../OrderKind";
import { followOrder } from "../placeOrder";

export interface ShownEnd<Order> {
  /** "open" is what nobody knows yet. */
  end: "placed" | "failed" | "open";
  /** As the server last had it, where it is placed or has failed. */
  order?: Order;
}

async function findEnd<Order>(
  kind: OrderKind<Order>,
  orderNumber: string,
  visit: Visit,
): Promise<ShownEnd<Order>> {
  const result = await followOrder(kind, { orderNumber, ...visit });
  if (result?.end === "placed" || result?.end === "failed") return result;
  if (result) return { end: ["refused", "unclear"].includes(result.end) ? "failed" : "open" };
  // Somebody else has seen its end first.
  const order = (await kind.getStatus(orderNumber, {})).data ?? undefined;
  const standing = order && kind.standingOf(order, 0);
  if (standing === "placed" || standing === "paid") return { end: "placed", order };
  return standing === "failed" ? { end: "failed", order } : { end: "open" };
}

/** What the screen shows that has taken over from the checkout. */
export const findShownEnd = <Order>(...question: Parameters<typeof findEnd<Order>>) =>
  findEnd(...question).catch((): ShownEnd<Order> => ({ end: "open" }));

/**
 * What has become of a paid order, or one that `pay` has still to pay; nothing while the server is asked, which ends
 * after a few tries.
 */
export function useOrderEnd<Order>(
  kind: OrderKind<Order>,
  orderNumber: string,
  visit: Pick<Visit, "basket" | "pay"> = {},
): ShownEnd<Order> | undefined {
  const [end, setEnd] = useState<ShownEnd<Order>>();
  const find = useEffectEvent((isHere: () => boolean) =>
    findShownEnd(kind, orderNumber, { ...visit, isHere }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another order has an end of its own
  useEffect(() => {
    let isHere = true;
    void find(() => isHere).then((found) => isHere && setEnd(found));
    return () => {
      isHere = false;
    };
  }, [kind, orderNumber]);
  return end;
}
