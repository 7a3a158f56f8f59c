/*
 * Names four units of time and gives each a one-letter form, such as "d" for DAYS.
 */
import { names } from "../store/names";

export const TimerUnitValues = Object.freeze({
  TIMER_UNITS: names("DAYS", "HOURS", "MINUTES", "SECONDS"),
  TIMER_UNIT_VALUES: Object.freeze({ DAYS: "d", HOURS: "h", MINUTES: "m", SECONDS: "s" }),
});
export type TimerUnit = keyof typeof TimerUnitValues.TIMER_UNITS;
