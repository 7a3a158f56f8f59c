import { Alert } from "react-native";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { I18n } from "../i18n/I18n";
import { EventEmitter } from "../links/EventEmitter";
import { isPaymentStatus } from "../payment/isPaymentStatus";
import type { OrderEnd, OrderKind } from "./OrderKind";
import { type UnsettledOrder, unsettledOrders } from "./unsettledOrders";

/** Until then another screen of the same shop may have found out, and tells it itself. */
export const OTHERS_FIRST = 3000;

type Teller = Pick<OrderKind<never>, "linkTo" | "textsOf">;

const textsOf = (end: OrderEnd<unknown>): [title: string, text: string] => {
  const number = "orderNumber" in end ? end.orderNumber : undefined;
  switch (end.end) {
    case "placed":
      return [I18n.t("earlier_order_placed_title"), I18n.t("earlier_order_placed", { number })];
    case "none":
      return [I18n.t("lost_order_none_title"), I18n.t("lost_order_none")];
    case "open":
      return [
        I18n.t("earlier_order_open_title"),
        number ? I18n.t("earlier_order_open", { number }) : I18n.t("lost_order_open"),
      ];
    case "declined":
      return [I18n.t("order_refused_title"), getDefaultApiError(end.error)];
    default:
      return [
        I18n.t("earlier_order_failed_title", { number }),
        isPaymentStatus(end.message) ? I18n.t("payment_refused") : end.message,
      ];
  }
};

/** Tells who isn't looking at a checkout, or is at another order by now, how an earlier one has ended. */
export function tellOrderEnd(kind: Teller, end: OrderEnd<unknown>, askAgain?: () => void): void {
  const texts = kind.textsOf ? kind.textsOf(end) : textsOf(end);
  if (!texts) return;
  const link = end.end === "placed" && kind.linkTo?.(end.orderNumber);
  Alert.alert(...texts, [
    { text: I18n.t("alert_ok"), style: "cancel" },
    ...(link
      ? [
          {
            text: I18n.t("earlier_order_see"),
            onPress: () => EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" }),
          },
        ]
      : []),
    ...(end.end === "open" && askAgain
      ? [{ text: I18n.t("payment_unconfirmed_check"), onPress: askAgain }]
      : []),
  ]);
}

/** The screen that ordered is gone. */
export function tellLater(kind: Teller, owner: string, order: UnsettledOrder, end: OrderEnd<unknown>): void {
  setTimeout(async () => {
    const isTheirs = owner === unsettledOrders.owner();
    if (isTheirs && (await unsettledOrders.forget(owner, order))) tellOrderEnd(kind, end);
  }, OTHERS_FIRST);
}
