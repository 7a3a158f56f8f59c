import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import { formatDate } from "../../../src/i18n/formatDate";
import { I18n } from "../../../src/i18n/I18n";
import { FoodDateUtil } from "../FoodDateUtil";

dayjs.extend(utc);

/** "23rd Dec, 9:05 pm" in the phone's zone, of a time in UTC. */
export function formatPlacedAt(placedAt: string | undefined): string {
  const time = dayjs.utc(placedAt ?? null).local();
  if (!time.isValid()) return "";
  if (!I18n.isRTL()) return formatDate(time.toDate(), "Do MMM, h:mm a");
  return `${FoodDateUtil.format(time.toDate(), "D MMM")}، ${FoodDateUtil.formatTime(time.toDate())}`;
}
