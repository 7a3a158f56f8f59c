import { DailyExperiences } from "../../src/store/DailyExperiences";

/** Whether the shop places the order by itself on the day agreed. */
export const isAutoCheckout = (checkoutMode: string | undefined): boolean =>
  checkoutMode?.toUpperCase() === DailyExperiences.AUTO_CHECKOUT;
