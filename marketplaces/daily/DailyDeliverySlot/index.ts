export { DailyDeliverySlot, type DailyDeliverySlotProps } from "./DailyDeliverySlot";
