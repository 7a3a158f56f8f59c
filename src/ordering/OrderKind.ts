import type { BankAnswer } from "../payment/bankSteps";
import type { PaymentEnd } from "../payment/followPayment";
import type { UnsettledOrder } from "./unsettledOrders";

/** An order that comes to nothing, whether it was placed before or not. */
export type Failure = "failed" | "cancelled" | "undelivered";

/**
 * How an order stands. It may wait for its payment, of which it names the secret, or for a page that the bank wants
 * to show. "begun" is like "pending", but may have gone on since: after the first answer it is asked about at once.
 * "paid" is waited for like "pending", and as good as placed where the waiting ends. "unknown" is for what the app has
 * never heard of.
 */
export type Standing =
  "placed" | Failure | "begun" | "pending" | "paid" | "unknown" | { clientSecret: string } | { page: string };

/** An order as the customer's list has it. */
export interface OrderEntry {
  orderNumber: string;
  /** When it was made, where the list says so. */
  madeAt?: string | number;
}

/** Whoever goes on to another marketplace has the order where it was placed: each question is sent there. */
export interface Place {
  baseURL?: string;
}

/** One kind of order: whom to ask about it, and what the answers mean. Top-ups and subscriptions are orders too. */
export interface OrderKind<Order> {
  /** Its name in the table of `kinds.ts`. */
  name: string;
  getStatus: (orderNumber: string, place: Place) => Promise<{ data?: Order | null }>;
  /** `since` is when it was sent off. */
  standingOf: (order: Order, since: number) => Standing;
  /** Why an order failed, in the server's words. */
  reasonOf?: (order: Order) => string | undefined;
  /** Where the customer finds an order once it is placed; without its number, all orders. */
  linkTo?: (orderNumber?: string) => string | undefined;
  /** How its end is told to who has left the screen, where it is no order with a number; nothing isn't told. */
  textsOf?: (end: OrderEnd<unknown>) => readonly [title: string, text: string] | undefined;
  /** Its end has been told by an alert, not by the screen that ordered. */
  onTold?: (end: OrderEnd<unknown>) => void;
  /** Has the shop show what is in the basket now, where the customer is at that shop. */
  readBasket?: () => void;
  /** Milliseconds between two questions. */
  pace: number;
  /** How long they go on, where two minutes are too much. */
  patience?: number;
  /** So many lost answers in a row end them. */
  mostMisses?: number;
  /** After a payment that failed the order itself says what becomes of it. */
  outlivesPayment?: boolean;
  /** Only the first answer names what pays it: the phone remembers that for as long as nobody knows the end. */
  isSecretToldOnce?: boolean;
  /** Asks how a payment stands, where that isn't for the shared service to say. */
  getPayment?: (clientSecret: string) => Promise<{ data?: { status?: string } | null }>;
  /** Milliseconds until an order whose answer was lost can't come any more, where a minute isn't enough. */
  latestArrival?: number;

  /** The customer's newest orders, the latest first: one that is new there is the one whose answer was lost. */
  listOrders?: (place: Place) => Promise<readonly OrderEntry[] | undefined>;
  /** When an order was made, where the list doesn't say so. */
  dateOf?: (orderNumber: string, place: Place) => Promise<string | undefined>;
  /** Whether what was ordered is still there to be ordered, and which order has come of it where that is known. */
  askBasket?: (lost: UnsettledOrder, place: Place) => Promise<BasketAnswer>;
}

export interface BasketAnswer {
  canOrder: boolean;
  orderNumber?: string;
  /** No order can come of the lost request any more. */
  isFinal?: boolean;
}

/** Pays an order that waits for it. The engine calls it once. After "followed" another screen follows the order. */
export type Pay = (payment: {
  clientSecret: string;
  orderNumber: string;
}) => Promise<PaymentEnd | { end: "followed" }>;

/** The screen that orders, or has come back to an order. */
export interface Visit {
  /** Which basket it is, where there are several. */
  basket?: string;
  /** Says no once the customer has left the screen: they are told by an alert. */
  isHere: () => boolean;
  /** An answer was lost. `LostOrder` is to be shown until the promise settles. */
  onLost?: () => void;
  pay?: Pay;
  /** Shows a page that the bank asks for outside of a payment. */
  openPage?: (page: string, orderNumber: string) => Promise<BankAnswer>;
}

/**
 * How it ended. Only after "open" and "doubtful" may there be an order, or a payment, that nobody knows the end of.
 * After "open" there is no other until the server has told: it is remembered, and asked about at the next start.
 */
export type OrderEnd<Order> = (
  | { end: "placed"; orderNumber: string; order: Order }
  /** The order is off. */
  | { end: "failed"; orderNumber: string; message: string; order: Order; why: Failure }
  /** The server took no payment: the same order can be paid again. */
  | { end: "refused"; orderNumber: string; message: string }
  /** The payment is over and nothing was paid, but the order still waits. The message may be the payment's status. */
  | { end: "unclear"; orderNumber: string; message: string }
  /** The server took no order. */
  | { end: "declined"; error: unknown }
  /** The answer was lost, and no order has come. */
  | { end: "none" }
  /** What is payable waits for the customer, who can pay it now or give it up. */
  | { end: "open"; orderNumber?: string; message: string; isPayable?: boolean }
  /** Nobody could tell for so long that it is up to the customer to order all the same, once they know the risk. */
  | { end: "doubtful"; orderNumber?: string; message: string }
) & {
  /** It is the end of another order, which was still open. The one that was asked for hasn't been sent. */
  isEarlier?: true;
};
