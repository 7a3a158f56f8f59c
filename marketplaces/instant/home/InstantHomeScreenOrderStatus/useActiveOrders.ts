/*
 * Keeps the list of active orders for the home. Each appearance of the screen starts a request,
 * whose result tells useFollowing how to go on: PACE while there are orders, false when there is
 * nothing to follow. The list is stored with the customer it was fetched for.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useFollowing } from "../../../../src/ordering/useFollowing";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { isRecord } from "../../../../src/utils/isRecord";
import { present } from "../../../../src/utils/present";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { type InstantActiveOrder, InstantOrderService } from "../../orders/InstantOrderService";

const PACE = 8000;
const none: readonly InstantActiveOrder[] = [];

/** The customer's orders that are on their way, asked for while somebody looks at the home. */
export function useActiveOrders(navigator: ScreenNavigator): readonly InstantActiveOrder[] {
  const customerId = useAppSelector(({ customer }) =>
    customer.status === CustomerState.SIGNED_IN ? customer.id : undefined,
  );
  const [{ orders, owner }, setShown] = useState({ orders: none, owner: customerId });
  const request = useFollowing(
    async ({ isNewest }) => {
      // Signed out or with the home covered, the round ends here without asking the server.
      if (customerId === undefined || !navigator.screenIsCurrentlyVisible()) return false;
      // A failed request becomes undefined and so takes the same way as an answer without data.
      const answer = await InstantOrderService.getActiveOrders().catch(() => undefined);
      // Checked after the wait, so that a late answer can't overwrite a newer one.
      if (!isNewest()) return false;
      // What was known before still holds where nothing came.
      if (!isRecord(answer?.data)) return orders.length > 0 && PACE;
      const active = present(withoutNulls(answer.data).orders).filter(({ orderNr }) => orderNr);
      setShown({ orders: active, owner: customerId });
      return active.length > 0 && PACE;
    },
    { goesOn: false },
  );
  // As an effect event it calls the latest request, with the current customer, without making the
  // effect subscribe anew at each render.
  const look = useEffectEvent(() => void request());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other orders
  useEffect(() => {
    const subscription = navigator.onAppear(() => look());
    return () => subscription.remove();
  }, [navigator, customerId]);
  // When customer A's list is stored and B signs in, B gets the empty list in that same render,
  // before any new answer.
  return owner === customerId ? orders : none;
}
