/*
 * Follows an order to its end and reduces the outcome to a status, with the order itself where
 * there is one. followOrder is asked first, and the order's details are fetched only if it gives
 * no result.
 */
import { useEffect, useState } from "react";
import { followOrder } from "../../ordering/placeOrder";
import { withoutNulls } from "../../utils/withoutNulls";
import { wire } from "../../wallet/wire";
import type { GiftCardOrder } from "../GiftCardData";
import { GiftCardsService } from "../GiftCardsService";
import { giftCardOrders } from "../giftCardOrders";

/**
 * The order can be absent with any status but "completed" from followOrder, so check it before
 * use.
 */
export interface PurchaseEnd {
  status: ReturnType<typeof wire.orderStatus>;
  order?: GiftCardOrder;
}

async function findEnd(orderId: string, isHere: () => boolean): Promise<PurchaseEnd> {
  const result = await followOrder(giftCardOrders, { orderNumber: orderId, isHere });
  if (result?.end === "placed") return { status: "completed", order: result.order };
  // An end that is neither "placed" nor "failed" is reported as pending.
  if (result) return { status: result.end === "failed" ? "failed" : "pending" };
  // Somebody else has seen its end first.
  const { data } = await GiftCardsService.fetchOrderDetails(orderId);
  // An answer without an order becomes undefined here and is reported as pending below.
  const order = withoutNulls(data?.data) ?? undefined;
  return { status: order ? wire.orderStatus(order) : "pending", order };
}

/** What has become of a paid order; nothing while the server is asked, which ends after a few tries. */
export function usePurchaseEnd(orderId: string): PurchaseEnd | undefined {
  const [end, setEnd] = useState<PurchaseEnd>();
  // The flag tells followOrder that the screen is gone or shows another order, and it keeps a late
  // answer from being stored. A request that fails counts as pending, so the hook doesn't stay
  // undefined after an error.
  useEffect(() => {
    let isHere = true;
    findEnd(orderId, () => isHere)
      .catch((): PurchaseEnd => ({ status: "pending" }))
      .then((found) => isHere && setEnd(found));
    return () => {
      isHere = false;
    };
  }, [orderId]);
  return end;
}
