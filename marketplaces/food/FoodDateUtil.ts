import dayjs, { type Dayjs } from "dayjs";
import "dayjs/locale/ar";
import { I18n } from "../../src/i18n/I18n";

export interface FoodTimeRange {
  /** The slot as the customer reads it. */
  timeRange: string;
  /** Its start as local time without a zone. */
  value: string;
}

type Moment = string | number | Date | null | undefined;

const language = () => (I18n.isRTL() ? "ar" : "en");

/** The date library's Arabic calls noon "in the morning". */
function formatClock(time: Dayjs): string {
  const marker = I18n.isRTL() ? (time.hour() < 12 ? "ص" : "م") : time.format("A");
  return `${time.format("hh:mm")} ${marker}`;
}

/** Keeps what was made of the same values on the same day and in the same language. */
function remember<Values extends unknown[], Result>(make: (...values: Values) => Result) {
  const results = new Map<string, Result>();
  return (...values: Values): Result => {
    const key = [dayjs().format("YYYY-MM-DD"), language(), ...values].join();
    const result = results.get(key) ?? make(...values);
    results.set(key, result);
    return result;
  };
}

/** Days and times as the food screens write them: names in the customer's language, always Western digits. */
export class FoodDateUtil {
  static arToEnDigits(text: string): string {
    return text.replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - 0x660));
  }

  static toStringNoZone(date: Moment): string {
    return dayjs(date).locale("en").format("YYYY-MM-DDTHH:mm:ss");
  }

  /** In the phone's zone. Nothing for what is no time. */
  static format(date: Moment, pattern: string): string {
    const moment = dayjs(date ?? null).locale(language());
    return moment.isValid() ? FoodDateUtil.arToEnDigits(moment.format(pattern)) : "";
  }

  /** "09:30 PM". */
  static formatTime(date: Moment): string {
    const moment = dayjs(date ?? null);
    return moment.isValid() ? formatClock(moment.locale("en")) : "";
  }

  /** The day, and on request its time, which ends the given number of minutes later. */
  static formatShortDate = remember((date: Moment, withTime?: boolean, minutes?: number): string => {
    const start = dayjs(date).locale(language());
    const day = start.isSame(dayjs(), "day") ? I18n.t("today") : start.format("ddd");
    const month = start.format(I18n.isRTL() ? "D MMM" : "MMM D");
    const year = start.isSame(dayjs(), "year") ? "" : start.format(", YYYY");
    const from = minutes ? `${start.format("hh:mm")} - ` : "";
    const time = withTime ? ` | ${from}${formatClock(start.add(minutes ?? 0, "minute"))}` : "";
    return FoodDateUtil.arToEnDigits(`${day} ${month}${year}${time}`);
  });

  /** A slot of that many minutes. */
  static formatTimeRange = remember((day: string, time: string, minutes: number): FoodTimeRange => {
    const start = dayjs(`${day} ${time}`).locale(language());
    const end = formatClock(start.add(minutes, "minute"));
    return {
      timeRange: FoodDateUtil.arToEnDigits(`${start.format("hh:mm")} - ${end}`),
      value: FoodDateUtil.toStringNoZone(start.toDate()),
    };
  });
}
