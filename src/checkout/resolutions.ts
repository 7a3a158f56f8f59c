/*
 * Reads the resolutions that a server sends with a failed request, and builds two of the app's own
 * in the same shape. A screen can thus treat both alike, as a message with a list of actions.
 */
import { I18n } from "../i18n/I18n";
import { isRecord } from "../utils/isRecord";
import { present } from "../utils/present";
import type { SessionResolution } from "./CheckoutSessionData";

/** What the server wants settled first, where that is why a request failed. */
export function resolutionOf(error: unknown): SessionResolution | undefined {
  // The cast proves nothing about the error, hence the optional steps here and the isRecord check
  // on the data.
  const data = (error as { response?: { data?: unknown } } | undefined)?.response?.data;
  return isRecord(data) && data.screenType === "resolution"
    ? { ...data, screenType: "resolution" }
    : undefined;
}

/** The order that stands in the way of another. */
export const orderNumberIn = (resolution: SessionResolution | undefined): string | undefined =>
  present(resolution?.actions).find(({ action }) => action === "goto-order-status")?.params?.orderNr;

/** The app's own: no server sends it. */
const goToOrders = () => ({ action: "goto-orders", title: I18n.t("earlier_orders_see") });
const goToCart = () => ({ action: "goto-cart", title: I18n.t("checkout_back_to_cart") });

/**
 * Built so that orderNumberIn finds the number again: for "N1" the first action carries it in
 * params.orderNr.
 */
export const orderIsOpen = (orderNr: string, message: string): SessionResolution => ({
  screenType: "resolution",
  error: message,
  actions: [
    {
      action: "goto-order-status",
      title: I18n.t("payment_unconfirmed_check"),
      params: { orderNr },
      styleEmphasis: true,
    },
    goToOrders(),
    goToCart(),
  ],
});

/**
 * No order number is known here, so the emphasised action refreshes the page, and orderNumberIn
 * gives undefined.
 */
export const orderIsLost = (): SessionResolution => ({
  screenType: "resolution",
  error: I18n.t("lost_order_open"),
  actions: [
    { action: "refresh-page", title: I18n.t("payment_unconfirmed_check"), styleEmphasis: true },
    goToOrders(),
    goToCart(),
  ],
});
