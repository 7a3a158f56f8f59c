/** An order as the simulated server has it. */
export interface Order {
  nr: string;
  customer: string;
  /** What the customer wanted: they want it once. */
  wish: number;
  state: "unpaid" | "placed" | "failed" | "cancelled";
  /** Of its payment, which the bank may want to see them for. */
  secret: string;
  payment: "new" | "atBank" | "paid" | "refused";
  basket: string;
  madeAt: number;
}

type Answer<Subject> = readonly [path: RegExp, say: (subject: Subject) => unknown];

/** How a shop words what its server knows. */
export interface Wire {
  /** Of an order. The first answer, to the order itself, may say more. */
  status: readonly [path: RegExp, say: (order: Order, isFirst: boolean) => unknown];
  /** The newest first. */
  list?: Answer<readonly Order[]>;
  /** How many lines are left in it, and the order that has come of it. */
  basket?: Answer<{ code: string; lines: number; order?: Order }>;
  /** The basket goes by a code, and each order gets a new one. */
  hasCode?: boolean;
  /** What is ordered goes by the basket's code, too. This is said where there is nothing yet. */
  ofNone?: unknown;
  /** Whether the app pays it; where that isn't said, only some orders are paid so. */
  isPrepaid?: boolean;
  /** The same request again is the same order. */
  isRecognised?: boolean;
  /** The order is made first, and then paid in a step of its own. */
  isPaidLater?: boolean;
  /** One card pays it on the spot, and a screen of its own follows what takes some seconds more. */
  isByCard?: boolean;
}

const items = (lines: number) => Array.from({ length: lines }, () => ({ sku: "a" }));
const named = (orders: readonly Order[]) => orders.map(({ nr }) => ({ orderNr: nr }));
const words = { unpaid: "pending", placed: "confirmed", failed: "failed", cancelled: "cancelled" };
const inTwoWords = { ...words, unpaid: "payment_pending", failed: "payment_failed" };

const withSecret = ({ nr, state, secret }: Order) => ({
  orderNr: nr,
  status: inTwoWords[state],
  clientSecret: secret,
});
const groups = [
  /v2\/orders/,
  (orders: readonly Order[]) => ({ dataGroups: [{ data: named(orders) }] }),
] as const;
const credits = ({ state }: Order) =>
  ({ unpaid: "PENDING", placed: "SUCCESS", failed: "FAILED", cancelled: "FAILED" })[state];
const isAtBank = ({ payment }: Order) => payment === "atBank";

/** By the names in `kinds.ts`. */
export const wires: Readonly<Record<string, Wire>> = {
  shop: {
    status: [/order-status/, ({ state, secret }) => ({ status: words[state], clientSecret: secret })],
    list: groups,
    basket: [/session\/session/, ({ lines }) => ({ shipments: [{ items: items(lines) }] })],
  },
  firstCheckout: {
    status: [/v1\/checkout\//, withSecret],
    list: groups,
    basket: [/preview/, ({ lines }) => ({ items: items(lines) })],
  },
  tradeIn: { status: [/tradein\/status/, withSecret], list: groups },
  daily: {
    status: [/v1\/checkout\//, withSecret],
    list: [/order-api\/order/, (orders) => ({ orders: named(orders) })],
  },
  topUp: {
    isPrepaid: true,
    status: [
      /update-status/,
      (order) => ({
        topupNr: order.nr,
        status: isAtBank(order) ? "auth_required" : inTwoWords[order.state],
        redirect_url: order.secret,
      }),
    ],
    list: [
      /\/credit/,
      (orders) => ({
        data: {
          transactions: orders
            .filter(({ state }) => state === "placed")
            .map(({ madeAt }) => ({ amounts: "50", occurredAt: new Date(madeAt).toISOString() })),
        },
      }),
    ],
  },
  giftCards: {
    isPrepaid: true,
    isByCard: true,
    status: [
      /\/details/,
      ({ nr, state, secret }, isFirst) => {
        const order = {
          order_nr: nr,
          order_status: { ...words, placed: "completed" }[state],
          ...(isFirst && { client_secret: secret }),
        };
        return isFirst ? order : { data: order };
      },
    ],
  },
  gameCards: {
    isPrepaid: true,
    isByCard: true,
    status: [
      /order\/status/,
      ({ nr, state, secret }, isFirst) => ({
        orderNr: nr,
        status: { unpaid: "PAYMENT_PENDING", placed: "SUCCESS", failed: "FAILED", cancelled: "FAILED" }[
          state
        ],
        ...(isFirst && { clientSecret: secret }),
      }),
    ],
  },
  membership: {
    isPrepaid: false,
    isRecognised: true,
    status: [/subscription\/status/, ({ state }) => ({ status: state === "placed" ? "created" : "failed" })],
  },
  groceries: {
    isPrepaid: false,
    status: [
      /order\/get/,
      ({ nr, state }) => ({
        orderNr: nr,
        paymentDetails: { statusCodePayment: state === "cancelled" ? 5 : 3 },
      }),
    ],
    list: [/order\/list/, (orders) => ({ orders: named(orders), totalPages: 1 })],
    basket: [/cart\/get/, ({ lines }) => ({ count: lines, items: items(lines) })],
  },
  food: {
    hasCode: true,
    status: [
      /get-order/,
      ({ nr, state, secret }, isFirst) => {
        const codes = { unpaid: "pending", placed: "accepted", failed: "canceled", cancelled: "canceled" };
        const order = { orderNr: nr, orderStatusCode: codes[state], paymentClientSecret: secret };
        return isFirst ? order : { data: order };
      },
    ],
    basket: [
      /session\/(?:guest\/)?(?:details|reset)/,
      ({ code, lines, order }) => ({
        data: { sessionCode: code, orderNr: order?.nr, items: items(lines) },
      }),
    ],
  },
  instant: {
    status: [/order\/get/, ({ state, secret }) => ({ statusCode: words[state], paymentIntentToken: secret })],
    list: [/order\/list/, (orders) => ({ orders: named(orders) })],
    basket: [/session\/get/, ({ lines }) => ({ items: items(lines) })],
  },
  instantTip: {
    hasCode: true,
    ofNone: { data: { rider: { tipStatus: "new" } } },
    isPrepaid: true,
    status: [
      /order\/get/,
      ({ nr, state, secret }) => ({
        data: {
          orderNr: nr,
          rider: {
            tipStatus: { unpaid: "pending", placed: "done", failed: "failed", cancelled: "failed" }[state],
            postOrderTipDetails: { paymentIntentToken: secret },
          },
        },
      }),
    ],
  },
  hastio: {
    isPrepaid: false,
    hasCode: true,
    status: [
      /order\/details/,
      ({ nr, state }) => ({
        data: { orderNr: nr, orderStatusCode: state === "cancelled" ? "canceled" : "approved" },
      }),
    ],
    list: [/order\/history/, (orders) => ({ data: { orders: named(orders) } })],
    basket: [
      /session\/active/,
      ({ code, lines }) => ({
        data: lines > 0 ? { checkoutSessionCode: code.split(" ")[1], products: items(lines) } : null,
      }),
    ],
  },
  moneyTopUp: {
    isPrepaid: true,
    isPaidLater: true,
    status: [/topup\/status/, (order) => ({ status: credits(order) })],
  },
  // What the balance alone pays is `sendOnce`'s to guard.
  moneyTransfer: {
    isPrepaid: true,
    isPaidLater: true,
    status: [/transfer\/status/, (order) => ({ status: credits(order) })],
  },
};
