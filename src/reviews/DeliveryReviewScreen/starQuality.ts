import type { DeliveryReasons } from "../ReviewRecords";

const wentWell = (rating = 0) => rating > 3;

/** The key of the reasons, and of the words above them, that fit the stars. */
export const qualityOf = (rating?: number): keyof DeliveryReasons =>
  wentWell(rating) ? "went_well" : "went_wrong";

/** Whether somebody has changed their mind about a delivery. Who had given no star had no mind to change. */
export const isDifferentRatingQuality = (rating?: number, before?: number): boolean =>
  Boolean(before) && wentWell(rating) !== wentWell(before);
