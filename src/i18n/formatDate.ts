import dayjs, { type Dayjs } from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import "./arabicDates";
import { I18n } from "./I18n";

/** For ordinals: "23rd". */
dayjs.extend(advancedFormat);

/** There the day stands before its month, without an ordinal. */
const inArabic = (pattern: string) =>
  pattern
    .replace(/MMM (DD?), YYYY/, "$1 MMM YYYY")
    .replace(/MMM (DD?)/, "$1 MMM")
    .replace("Do", "D")
    .replace("[at]", "[الساعة]")
    .replaceAll(",", "،");

/** In the customer's language. `pattern` is the English one. */
export function formatDate(
  date: string | number | Date | Dayjs | null | undefined,
  pattern = "MMM D, YYYY",
): string {
  const day = dayjs(date ?? null);
  if (!day.isValid()) return "";
  return I18n.isRTL() ? day.locale("ar").format(inArabic(pattern)) : day.format(pattern);
}
