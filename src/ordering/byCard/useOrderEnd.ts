import { useEffect, useState } from "react";
import type { OrderKind } from "../OrderKind";
import { followOrder } from "../placeOrder";

export interface ShownEnd<Order> {
  /** "open" is what nobody knows yet. */
  end: "placed" | "failed" | "open";
  /** Once it is placed. */
  order?: Order;
}

async function findEnd<Order>(
  kind: OrderKind<Order>,
  orderNumber: string,
  isHere: () => boolean,
): Promise<ShownEnd<Order>> {
  const result = await followOrder(kind, { orderNumber, isHere });
  if (result?.end === "placed") return result;
  if (result) return { end: result.end === "failed" ? "failed" : "open" };
  // Somebody else has seen its end first.
  const order = (await kind.getStatus(orderNumber, {})).data ?? undefined;
  const standing = order && kind.standingOf(order);
  if (standing === "placed" || standing === "paid") return { end: "placed", order };
  return { end: standing === "failed" ? "failed" : "open" };
}

/** What has become of a paid order; nothing while the server is asked, which ends after a few tries. */
export function useOrderEnd<Order>(kind: OrderKind<Order>, orderNumber: string): ShownEnd<Order> | undefined {
  const [end, setEnd] = useState<ShownEnd<Order>>();
  useEffect(() => {
    let isHere = true;
    findEnd(kind, orderNumber, () => isHere)
      .catch((): ShownEnd<Order> => ({ end: "open" }))
      .then((found) => isHere && setEnd(found));
    return () => {
      isHere = false;
    };
  }, [kind, orderNumber]);
  return end;
}
