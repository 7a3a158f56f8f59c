/*
 * Groups an item's statuses into five theme colours by exact match. A status that is missing or
 * not listed gets dark gray, so a new one from the server still has a colour.
 */
import { ThemeManager } from "../theme/ThemeManager";

/** The colour in which the status of an item is written. */
export function getOrderItemStatusColor(status?: string): string {
  const { fadedRedColor, brownColor, darkYellowColor, greenColor, darkGrayColor } = ThemeManager.colors;
  switch (status) {
    case "cancelled":
    case "payment_failed":
      return fadedRedColor();
    case "processing":
    case "confirmed":
      return brownColor();
    case "shipped":
    case "out_for_delivery":
      return darkYellowColor();
    case "delivered":
      return greenColor();
    default:
      return darkGrayColor();
  }
}
