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

const words = new Map([
  ["preparing", "Preparing"],
  ["delivering", "Delivering"],
  ["delivered", "Delivered"],
  ["canceled", "Cancelled"],
  ["rejected", "Rejected"],
  ["returned", "Returned"],
]);

/** How an order's `customerStatusCode` looks. */
export function getOrderStatusTagStyleAndImage(status = "") {
  const { icon, ...styles } = looks.get(status) ?? underWay;
  return { ...styles, image: Icons[icon]() };
}

export const getOrderStatusTagText = (status = ""): string => words.get(status) ?? "Placed";
