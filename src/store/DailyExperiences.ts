import { names } from "./names";

/** The checkout modes of the daily marketplace, by the server's keys. */
export const DailyExperiences = names("AUTO_CHECKOUT", "AUTO_DELIVERY", "MANUAL_CHECKOUT");
