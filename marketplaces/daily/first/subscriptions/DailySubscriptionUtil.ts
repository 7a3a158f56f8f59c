/*
 * Supplies the days and intervals that can be chosen for weekly and monthly subscriptions, and
 * reads a saved rhythm back as numbers that match the ids of these choices. There is no state:
 * names and icons are fetched on each call, so they follow the current language and theme.
 */
import { I18n } from "../../../../src/i18n/I18n";
import type { ImageSource } from "../../../../src/kit/Image";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { toAmount } from "../../../../src/utils/toAmount";
import type { DailySubscriptionInfo } from "./DailySubscriptionData";

/**
 * Use `id` to tell days apart: "S" and "T" each stand twice in a week as `shortName`.
 */
export interface DailyDeliveryDay {
  /** As the server knows it. */
  id: number;
  name: string;
  /** The same in every language. */
  shortName: string;
  /**
   * Set for the monthly days only.
   */
  icons?: { default: ImageSource; active: ImageSource };
}

/**
 * Serves weeks and months alike: the id 2 means every second week or every second month.
 */
const frequencies = [1, 2, 3, 4];

/** On which days, and how often, something can be delivered again. */
export class DailySubscriptionUtil {
  static readonly subType = { WEEKLY: "weekly", MONTHLY: "monthly" } as const;

  /** On which days something comes, and after how many weeks or months. Servers write their numbers as texts, too. */
  static getRhythm({ subType, subData }: Pick<DailySubscriptionInfo, "subType" | "subData">) {
    // Any type other than monthly is read as weekly.
    const days = subType === DailySubscriptionUtil.subType.MONTHLY ? subData?.dt : subData?.dy;
    // `Number` is needed because the text "0" would not equal the id 0. For a weekly rhythm, ["0",
    // "3"] becomes [0, 3], which is Monday and Thursday. An interval that can't be read counts as
    // 1.
    return { days: present(days).map(Number), interval: toAmount(subData?.nt) ?? 1 };
  }

  static getDays(isWeekly: boolean): DailyDeliveryDay[] {
    return isWeekly ? DailySubscriptionUtil.getWeeklyDays() : DailySubscriptionUtil.getMonthlyDays();
  }

  static getFrequency(isWeekly: boolean) {
    return isWeekly
      ? DailySubscriptionUtil.getWeeklyFrequency()
      : DailySubscriptionUtil.getMonthlyFrequency();
  }

  /** They count from Monday, and are shown from Sunday on. */
  static getWeeklyDays(): DailyDeliveryDay[] {
    // The position in the list is not the id: Sunday comes first but has 6. These ids also differ
    // from JavaScript's `getDay`, where Wednesday is 3 and not 2.
    return [
      { id: 6, name: I18n.t("sunday"), shortName: "S" },
      { id: 0, name: I18n.t("monday"), shortName: "M" },
      { id: 1, name: I18n.t("tuesday"), shortName: "T" },
      { id: 2, name: I18n.t("wednesday"), shortName: "W" },
      { id: 3, name: I18n.t("thursday"), shortName: "T" },
      { id: 4, name: I18n.t("friday"), shortName: "F" },
      { id: 5, name: I18n.t("saturday"), shortName: "S" },
    ];
  }

  static getMonthlyDays(): DailyDeliveryDay[] {
    const { dailySub1stDay, dailySub1stDayActive, dailySub15thtDay, dailySub15thtDayActive } =
      ThemeManager.icons;
    // Here the id is the day of the month itself, unlike the weekly ids.
    return [
      {
        id: 1,
        name: I18n.t("1st_day_of_month"),
        shortName: "1st",
        icons: { default: dailySub1stDay(), active: dailySub1stDayActive() },
      },
      {
        id: 15,
        name: I18n.t("15th_day_of_month"),
        shortName: "15th",
        icons: { default: dailySub15thtDay(), active: dailySub15thtDayActive() },
      },
    ];
  }

  static getWeeklyFrequency() {
    return frequencies.map((id) => ({ id, name: I18n.t("sub_week", { count: id }) }));
  }

  static getMonthlyFrequency() {
    return frequencies.map((id) => ({ id, name: I18n.t("sub_month", { count: id }) }));
  }
}
