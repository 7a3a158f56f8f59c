import { Alert } from "react-native";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { I18n } from "../i18n/I18n";
import { EventEmitter } from "../links/EventEmitter";
import { isPaymentStatus } from "../payment/isPaymentStatus";
import type { OrderEnd, OrderKind } from "./OrderKind";
import { type UnsettledOrder, unsettledOrders } from "./unsettledOrders";
import { lookAgainAtCheckouts } from "./useShowsOpenOrders";

/** Until then another screen of the same shop may have found out, and tells it itself. */
export const OTHERS_FIRST = 3000;

type Teller = Pick<OrderKind<never>, "linkTo" | "textsOf">;

/** What is said of an order, unless its kind has words of its own. */
export const textsOf = (end: OrderEnd<unknown>): [title: string, text: string] => {
  const number = "orderNumber" in end ? end.orderNumber : undefined;
  const openTitle = I18n.t(end.isEarlier ? "earlier_order_open_title" : "order_unconfirmed_title");
  switch (end.end) {
    case "placed":
      return [I18n.t("earlier_order_placed_title"), I18n.t("earlier_order_placed", { number })];
    case "none":
      return [I18n.t("lost_order_none_title"), I18n.t("lost_order_none")];
    case "open":
      if (end.isPayable) return [I18n.t("unpaid_order_title"), I18n.t("unpaid_order", { number })];
      return [openTitle, number ? I18n.t("earlier_order_open", { number }) : I18n.t("lost_order_open")];
    case "doubtful":
      return [openTitle, number ? I18n.t("doubtful_order", { number }) : I18n.t("doubtful_lost_order")];
    case "declined":
      return [I18n.t("order_refused_title"), getDefaultApiError(end.error)];
    default: {
      const why = end.end === "failed" ? end.why : "failed";
      return [
        I18n.t(`earlier_order_${why}_title`, { number }),
        isPaymentStatus(end.message) ? I18n.t("payment_refused") : end.message,
      ];
    }
  }
};

/** What the customer can do about an order that nobody knows the end of. */
interface WaysOn {
  askAgain?: () => void;
  /** Of an order that waits for its payment. */
  pay?: () => void;
  /** The same: it may be charged all the same, which the customer has been told. */
  giveUp?: () => void;
}

/** The customer finds it with their orders, or may look there whether it is. */
const isListed = (end: OrderEnd<unknown>): boolean =>
  end.end === "failed" ? end.why !== "failed" : ["placed", "open", "doubtful"].includes(end.end);

/** Tells who isn't looking at a checkout, or is at another order by now, how an earlier one has ended. */
export function tellOrderEnd(
  kind: Teller,
  found: OrderEnd<unknown>,
  { askAgain, pay, giveUp }: WaysOn = {},
): void {
  // Where nobody can pay it here, it is only open.
  const end = found.end === "open" && !pay ? { ...found, isPayable: false } : found;
  const texts = kind.textsOf ? kind.textsOf(end) : textsOf(end);
  if (!texts) return;
  if (end.end === "open" && end.isPayable && pay) {
    Alert.alert(...texts, [
      { text: I18n.t("unpaid_order_later"), style: "cancel" },
      ...(giveUp ? [{ text: I18n.t("unpaid_order_give_up"), onPress: giveUp }] : []),
      { text: I18n.t("unpaid_order_pay"), onPress: pay },
    ]);
    return;
  }
  const number = "orderNumber" in end ? end.orderNumber : undefined;
  const link = isListed(end) ? kind.linkTo?.(number) : undefined;
  const isAlone = kind.textsOf || (number && link?.includes(number));
  Alert.alert(...texts, [
    { text: I18n.t("alert_ok"), style: "cancel" },
    ...(link
      ? [
          {
            text: I18n.t(isAlone ? "earlier_order_see" : "earlier_orders_see"),
            onPress: () => EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" }),
          },
        ]
      : []),
    ...(end.end === "open" && askAgain
      ? [{ text: I18n.t("payment_unconfirmed_check"), onPress: askAgain }]
      : []),
  ]);
}

/** The same where another screen may still show what was ordered. */
export function tellElsewhere(
  kind: Teller & Pick<OrderKind<never>, "name" | "onTold" | "readBasket">,
  end: OrderEnd<unknown>,
  waysOn?: WaysOn,
): void {
  tellOrderEnd(kind, end, waysOn);
  kind.onTold?.(end);
  if (end.end === "open") return;
  kind.readBasket?.();
  lookAgainAtCheckouts(kind.name);
}

/** The screen that ordered is gone. */
export function tellLater(
  kind: Parameters<typeof tellElsewhere>[0],
  owner: string,
  order: UnsettledOrder,
  end: OrderEnd<unknown>,
): void {
  setTimeout(async () => {
    const isTheirs = owner === unsettledOrders.owner();
    if (isTheirs && (await unsettledOrders.forget(owner, order))) tellElsewhere(kind, end);
  }, OTHERS_FIRST);
}
