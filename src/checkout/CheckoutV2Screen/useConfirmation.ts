/*
 * Finishes a placed order: it loads what the confirmation needs, opens that screen and reports the
 * purchase. The hook only prepares a function, which useCheckout calls with the order's number and
 * status. That function first sets a timer for the cart, then waits for two requests, and only
 * then looks at whether the customer is still here. Leaving early skips the navigation but not the
 * cart or the tracking.
 */
import type { AddressData } from "../../address/AddressData";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsAdjust } from "../../analytics/AnalyticsAdjust";
import { Recommendation } from "../../analytics/Recommendation";
import { CartActions } from "../../cart/CartActions";
import { CatalogService } from "../../catalog/CatalogService";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { OrderService } from "../../orders/OrderService";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import type { CheckoutSessionData, CheckoutV2OrderStatusData } from "../CheckoutSessionData";
import { reportOnce } from "../reportOnce";

/** When the cart is loaded again after an order: by then the server has emptied it. */
const CART_DELAY = 4000;

/** What the shop shows around the confirmation. */
async function loadPage() {
  const { data } = await CatalogService.getDynamicLoaderData("/order-confirmation");
  // Any type other than "static" counts as no page, and the confirmation then gets an undefined
  // cms.
  return data?.type === "static" ? data : undefined;
}

interface Props {
  navigator: ScreenNavigator;
  session: CheckoutSessionData | undefined;
  address: AddressData;
  /** Whether the customer still looks at the checkout. */
  isHere: () => boolean;
}

/** What follows a placed order, whether or not the customer has waited for it. */
export function useConfirmation({ navigator, session, address, isHere }: Props) {
  const dispatch = useAppDispatch();
  const currencyCode = useAppSelector(({ settings }) => settings.country.currencyCode);

  return async (orderNumber: string, order: CheckoutV2OrderStatusData) => {
    // The timer starts before the first await, so slow requests don't push it back. Nothing clears
    // it, so the cart is also loaded again for a customer who has left.
    setTimeout(() => dispatch(CartActions.getCartData()), CART_DELAY);
    // The session's own shipments are preferred. If no session has been shown yet, the items come
    // from the order, while total and subtotal stay undefined.
    const transaction = {
      currencyCode,
      orderNr: orderNumber,
      invoice: { total: session?.total, subtotal: session?.subtotal },
      items: present(session?.shipments ?? order.shipments).flatMap(({ items }) => present(items)),
    };
    // Both requests run side by side, and each turns its own rejection into undefined. Without
    // that, one failed extra would keep a paid order from being confirmed and reported.
    const [cms, postOrderInfo] = await Promise.all([
      loadPage().catch(() => undefined),
      OrderService.getPostOrderInfo(orderNumber).then(
        ({ data }) => data,
        () => undefined,
      ),
    ]);
    // Asked only after the wait, because the customer may have left the checkout in the meantime.
    if (isHere()) {
      void navigator.push({
        screen: "zarn.OrderConfirmationV2Screen",
        passProps: { placeOrderResponse: order, selectedAddress: address, orderNumber, cms, postOrderInfo },
        options: { bottomTabs: { visible: false, drawBehind: true } },
      });
    }
    // Stands outside the condition above, so an order is also reported when its confirmation was
    // never opened.
    reportOnce(orderNumber, () => {
      AnalyticsAdjust.trackZarnTransaction(orderNumber, transaction, session?.trackAdjustFirstOrderEvent);
      Analytics.trackTransaction(orderNumber, transaction);
      Recommendation.track(Recommendation.EVENTS.TRANSACTION, transaction);
    });
  };
}
