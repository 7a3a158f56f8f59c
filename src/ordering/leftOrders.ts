import { platform } from "../../platform";
import { showModal } from "../navigation/createNavigator";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { followPayment } from "../payment/followPayment";
import { openBankPage } from "../payment/openBankPage";
import { PaymentService } from "../payment/PaymentService";
import { kinds } from "./kinds";
import type { OrderKind, Visit } from "./OrderKind";
import { followOrder, forgetOrder } from "./placeOrder";
import { tellNews } from "./tellNews";
import { tellElsewhere } from "./tellOrderEnd";
import type { UnsettledOrder } from "./unsettledOrders";
import { showsOpenOrders } from "./useShowsOpenOrders";

/** When the orders were sent off that the customer knows to be open. Going from shop to shop signs them in again. */
const known = new Set<number>();

const isHere = () => true;

/** What the home says by itself would lie over the bank's page. */
const navigator: Pick<ScreenNavigator, "showModal"> = {
  showModal: async (request) => {
    await platform.navigation.dismissAllOverlays().catch(() => undefined);
    return showModal(request);
  },
};

/** Goes on with a payment that the bank waits for, wherever the customer is. */
async function payLeftOrder<Order>(
  kind: OrderKind<Order>,
  { basket }: UnsettledOrder,
  orderNumber: string,
): Promise<void> {
  const { getPayment = PaymentService.getStatus } = kind;
  let hasLeft = false;
  const visit: Visit = {
    basket,
    isHere,
    openPage: async (uri) => {
      const way = await openBankPage({ navigator, uri, orderNumber });
      hasLeft = way === "left";
      return way;
    },
    pay: async ({ clientSecret }) => {
      const payment = await followPayment({
        navigator,
        orderNumber,
        getStatus: () => getPayment(clientSecret),
      });
      hasLeft = payment.end === "left";
      return payment;
    },
  };
  const end = await followOrder(kind, { ...visit, orderNumber });
  if (hasLeft && end?.end === "open") void tellNews(kind, { basket, orderNumber });
  else if (end) tellElsewhere(kind, end);
}

async function tellLeftOrder(order: UnsettledOrder, isWanted = false): Promise<void> {
  const { kind: name, basket, since } = order;
  const kind = Object.hasOwn(kinds, name) ? await kinds[name]?.(basket) : undefined;
  const end = kind && (await followOrder(kind, { basket, isHere, isAskedOnce: true }));
  if (!end || (end.end === "open" && (known.has(since) || showsOpenOrders(name)) && !isWanted)) return;
  known.add(since);
  const number = "orderNumber" in end ? end.orderNumber : undefined;
  tellElsewhere(kind, end, {
    askAgain: () => void tellLeftOrder(order, true),
    pay: number ? () => void payLeftOrder(kind, order, number) : undefined,
    giveUp: () => void forgetOrder(kind, basket),
  });
}

/** Asks what became of orders that were left open when the app was closed, and tells the customer. */
export async function tellLeftOrders(orders: readonly UnsettledOrder[]): Promise<void> {
  for (const order of orders) await tellLeftOrder(order);
}
