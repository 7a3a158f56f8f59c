import dayjs from "dayjs";
import "../i18n/arabicDates";
import calendar from "dayjs/plugin/calendar";
import { I18n } from "../i18n/I18n";

dayjs.extend(calendar);

/** The date library has these words in English only. */
const arabicDays = { lastDay: "[أمس عند الساعة] h:mm A", lastWeek: "dddd [عند الساعة] h:mm A" };

const DAY = 24 * 60 * 60 * 1000;

/** How a delivery day is called as seen from today. */
export function getWeekDay(date: string | number | Date, isShort = false): string {
  const { lang } = I18n.parsedLocale();
  const day = dayjs(date).locale(lang);
  const days = (day.valueOf() - dayjs().startOf("day").valueOf()) / DAY;
  if (days >= 7 || days < -6) return day.format("ddd");
  if (days < 0) return day.calendar(null, lang === "ar" ? arabicDays : undefined);
  if (days < 1) return I18n.t("today");
  if (days < 2) return I18n.t(isShort ? "tomorrow_short" : "tomorrow");
  return day.format(isShort ? "ddd" : "dddd");
}
