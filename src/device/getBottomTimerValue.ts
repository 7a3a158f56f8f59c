import { I18n } from "../i18n/I18n";

const keys: Readonly<Record<string, string>> = {
  DAYS: "days",
  HOURS: "hours",
  MINUTES: "minutes",
  SECONDS: "seconds",
};

/** The name of a countdown's unit, in the form that fits the count. */
export const getBottomTimerValue = (unit: string, count: number): string =>
  Object.hasOwn(keys, unit) ? I18n.t(keys[unit] ?? "", { count }) : "";
