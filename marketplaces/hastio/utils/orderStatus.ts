/*
 * Gives an order's status tag its colours, icon and text. Looks and texts are found separately,
 * and each has its own fallback: the `underWay` look and the "placed" text.
 */
import { I18n } from "../../../src/i18n/I18n";
import { type HTIconName, Icons } from "../theme/Icons";
import { HTColors } from "../theme/tokens";

const look = (background: string, color: string, icon: HTIconName) => ({
  containerStyle: { backgroundColor: background },
  fontStyle: { color },
  icon,
});

const underWay = look(HTColors.primaryBg5Percent, HTColors.primary, "timePrimary");
const calledOff = look(HTColors.primaryBg10Percent, HTColors.primary, "closePrimary");

const looks = new Map([
  ["rejected", calledOff],
  ["canceled", calledOff],
  ["delivered", look(HTColors.successBg10Percent, HTColors.statusOpen, "checkRingSuccess")],
]);

/**
 * Statuses with a text of their own. A status added here still gets the `underWay` look unless
 * `looks` has it too.
 */
const known = new Set(["preparing", "delivering", "delivered", "canceled", "rejected", "returned"]);

/** How an order's `customerStatusCode` looks. */
export function getOrderStatusTagStyleAndImage(status = "") {
  // The icon is kept by name and its image is made on each call.
  const { icon, ...styles } = looks.get(status) ?? underWay;
  return { ...styles, image: Icons[icon]() };
}

export const getOrderStatusTagText = (status = ""): string =>
  I18n.t(`ht_order_${known.has(status) ? status : "placed"}`);
