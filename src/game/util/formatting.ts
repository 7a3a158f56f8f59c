import dayjs from "dayjs";
import type { CmsModuleItem, CmsPage } from "../../cms/CmsPage";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { I18n } from "../../i18n/I18n";
import { present } from "../../utils/present";
import type { MatchDay, ZURLevel, ZURMatch } from "../PredictionData";
import { ZURDayStatusType, ZURLevelStatusType, ZURMatchStatusType } from "../ZURTypes";

/** A day as a section of the list of matches. */
export interface ZURMatchDay extends MatchDay {
  isFirst: boolean;
  isLast: boolean;
  title?: string;
  data: readonly ZURMatch[];
  index: number;
  topBanner?: CmsModuleItem;
  bottomBanner?: CmsModuleItem;
}

const { PredictNow, NotPredicted, Locked, Predicted, Lost, Won } = ZURMatchStatusType;

const statusTexts: Record<string, string> = {
  [NotPredicted]: "zur_status_notpredicted",
  [Locked]: "zur_status_locked",
  [Predicted]: "zur_status_predicted",
  [Won]: "zur_status_won",
  [Lost]: "zur_status_lost",
};

const shareTexts: Record<string, string> = {
  [Lost]: "zur_share_score_lost_message",
  [Won]: "zur_share_score_won_message",
  [PredictNow]: "zur_share_score_notpredicted_message",
  [NotPredicted]: "zur_share_score_notpredicted_message",
  [Predicted]: "zur_share_score_predicted_message",
};

export const formatting = {
  /**
   * The days as sections, and the one to show first: the day that is asked for, else the first that isn't over. The
   * page's banners go to each present day, and to the first that isn't over.
   */
  formatResponse(
    days: readonly MatchDay[] | undefined,
    cms?: CmsPage,
    date?: string,
  ): { data: ZURMatchDay[]; selectedDayIndex?: number } {
    const list = present(days);
    if (list.length === 0) return { data: [] };
    const topBanner = StaticPageUtil.getCmsFirstItem(cms, "top");
    const bottomBanner = StaticPageUtil.getCmsFirstItem(cms, "bottom");
    const today = dayjs().startOf("day").valueOf();
    let chosen: number | undefined;
    const data = list.map((day, index): ZURMatchDay => {
      const isPresent = day.status === ZURDayStatusType.Present;
      const isFirstUpcoming = chosen === undefined && dayjs(day.date ?? null).valueOf() >= today;
      const hasBanners = isPresent || isFirstUpcoming;
      if ((date && date === day.date) || (chosen === undefined && hasBanners)) chosen = index;
      return {
        isFirst: index === 0,
        isLast: index === list.length - 1,
        title: day.formattedDate,
        data: present(day.matches),
        index,
        ...(hasBanners && { topBanner, bottomBanner }),
        ...day,
      };
    });
    return { data, selectedDayIndex: chosen ?? 0 };
  },

  getStatusText: (status?: string): string => I18n.t(statusTexts[status ?? ""] ?? "zur_status_predictnow"),

  /** What a customer who shares a match says of it. */
  getMatchScoreMessage(match: ZURMatch): string {
    const text = shareTexts[match.status ?? ""];
    if (!text) return "";
    return I18n.t(text, {
      trophies: match.wonBadge ?? 0,
      team1: match.team1?.name ?? "",
      team2: match.team2?.name ?? "",
      scoreT1: match.customerScoreTeam1 ?? "",
      scoreT2: match.customerScoreTeam2 ?? "",
    });
  },

  /** How far the customer has come from this level to the next, in per cent. */
  getPrecentage(level: ZURLevel, nextLevel: ZURLevel | undefined, badges: number): number {
    if (level.status === ZURLevelStatusType.Previous) return 100;
    if (level.status === ZURLevelStatusType.Next) return 0;
    const start = level.badges ?? 0;
    const span = (nextLevel?.badges ?? 0) - start;
    return span > 0 ? Math.min((100 * (badges - start)) / span, 100) : 100;
  },
};
