import { platform } from "../../platform";
import { confirmLeaving } from "../navigation/confirmLeaving";
import { ThemeManager } from "../theme/ThemeManager";
import { CustomerReviewsConstants } from "./CustomerReviewsConstants";

const LANGUAGE_KEY = "@ZarnAppStore:reviewLanguage";

/** Upper ends of the bands from poor to excellent: of scores up to 5, and of percentages. */
const bands = { rating: [2.9, 3.5, 4.4, 5], performance: [49, 69, 85, 100] } as const;

/** 0 is the poorest band; none for what is no score. */
const bandOf = (score: number | null | undefined, kind: keyof typeof bands) =>
  bands[kind].findIndex((end) => typeof score === "number" && score <= end);

/** What a score looks like, and the language in which the customer reads reviews. */
export class ReviewUtil {
  static reviewColor(score: number | null | undefined, kind: keyof typeof bands): string {
    const { zarnSystemOrange, grayColor } = ThemeManager.colors;
    const colours = ["#F36C32", zarnSystemOrange(), "#82AE04", "#38AE04"];
    return colours[bandOf(score, kind)] ?? grayColor();
  }

  static reviewStar(score?: number | null) {
    const { fadedRedStar, star, fadedGreenStar, greenStar, starEmpty } = ThemeManager.icons;
    const stars = [fadedRedStar, star, fadedGreenStar, greenStar];
    return (stars[bandOf(score, "rating")] ?? starEmpty)();
  }

  static async getPreferredLanguage(): Promise<string> {
    try {
      const language: unknown = JSON.parse((await platform.storage.getItem(LANGUAGE_KEY)) ?? "null");
      if (language && typeof language === "string") return language;
    } catch {
      // All languages, then.
    }
    return CustomerReviewsConstants.ALL_LANGUAGES;
  }

  static readonly unsavedChangedBackButton = confirmLeaving;
}
