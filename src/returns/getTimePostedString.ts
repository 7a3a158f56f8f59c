import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import { formatDate } from "../i18n/formatDate";
import { I18n } from "../i18n/I18n";

dayjs.extend(utc);

const minute = 60_000;

/** Halves go away from zero, also before it. */
const round = (value: number) => Math.sign(value) * Math.round(Math.abs(value)) + 0;

/** How long ago a message was written, or when, once that is a day. */
export function getTimePostedString(postedAt: string | undefined): string {
  if (!postedAt) return "";
  const time = dayjs.utc(postedAt);
  const elapsed = Date.now() - time.valueOf();
  const timeInMinutes = round(elapsed / minute);
  if (timeInMinutes >= 0 && timeInMinutes < 60) {
    return I18n.t("returns_messages_minutes_ago", { count: timeInMinutes, timeInMinutes });
  }
  const timeInHours = round(elapsed / (60 * minute));
  if (timeInHours >= 1 && timeInHours < 24) {
    return I18n.t("returns_messages_hours_ago", { count: timeInHours, timeInHours });
  }
  return formatDate(time.local(), "MM/DD/YYYY hh:mm a");
}
