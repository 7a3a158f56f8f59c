import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import type { ReviewReminderItem } from "./ReviewRecords";

export const trackReminder = (event: string, item: ReviewReminderItem): void =>
  AnalyticsZAT.track(event, {
    sku: item.skuConfig,
    price: item.unitPrice,
    onr: item.orderNr,
    pac: item.idPartner,
  });

/** How a review names the product that it is about. */
export const referenceOf = ({ orderNr, catalogCode, skuConfig }: ReviewReminderItem) => ({
  orderNr,
  catalogCode,
  sku: skuConfig,
});
