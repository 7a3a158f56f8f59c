import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import type { GroceryDeliverySlot } from "../GroceryCartData";

dayjs.extend(utc);

/** Until when a time can be ordered for, on the phone's clock. */
export const orderEndOf = (slot: GroceryDeliverySlot | null | undefined): string | undefined =>
  slot?.lastOrderAt ? dayjs.utc(slot.lastOrderAt).local().format() : undefined;
