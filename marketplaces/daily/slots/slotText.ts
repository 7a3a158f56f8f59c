/*
 * Puts the short day and the time range of a delivery slot into one line.
 */
import { getWeekDay } from "../../../src/device/getWeekDay";
import { leftToRight } from "../../../src/utils/leftToRight";
import type { GroceryDeliverySlot } from "../GroceryCartData";

/** "Tmrw 08:00 – 11:00"; nothing for a slot that isn't there. */
export function slotText(slot: GroceryDeliverySlot | null | undefined): string {
  const { deliveryDate, name } = slot ?? {};
  // Missing parts are dropped before joining, so a slot with just a name gets no leading space.
  return [deliveryDate && getWeekDay(deliveryDate, true), name && leftToRight(name)]
    .filter(Boolean)
    .join(" ");
}
