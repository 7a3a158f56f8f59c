import { confirmLeaving } from "../navigation/confirmLeaving";
import { ThemeManager } from "../theme/ThemeManager";
import { storedValue } from "../utils/storedValue";
import { toAmount } from "../utils/toAmount";
import { CustomerReviewsConstants } from "./CustomerReviewsConstants";

/** Upper ends of the bands from poor to excellent: of scores up to 5, and of percentages. */
const bands = { rating: [2.9, 3.5, 4.4, 5], performance: [49, 69, 85, 100] } as const;

/** 0 is the poorest band; none for what is no score. */
function bandOf(score: number | null | undefined, kind: keyof typeof bands): number {
  const value = toAmount(score);
  return bands[kind].findIndex((end) => value !== undefined && value <= end);
}

/** What a score looks like, who a review is by, and the language in which the customer reads reviews. */
export class ReviewUtil {
  static readonly languageKey = "@ZarnAppStore:reviewLanguage";
  private static readonly language = storedValue(ReviewUtil.languageKey, (stored) =>
    stored && typeof stored === "string" ? stored : CustomerReviewsConstants.ALL_LANGUAGES,
  );
  /** Settles when the newest choice is stored: nobody reads the one before. */
  private static languageStored: Promise<void> = Promise.resolve();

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

  /** "Sara K." */
  static displayName(firstName?: string | null, lastName?: string | null): string {
    const first = firstName ?? "";
    return `${first.slice(0, 1).toUpperCase()}${first.slice(1)} ${(lastName ?? "").slice(0, 1).toUpperCase()}.`;
  }

  static async getPreferredLanguage(): Promise<string> {
    await ReviewUtil.languageStored;
    return ReviewUtil.language.read().catch(() => CustomerReviewsConstants.ALL_LANGUAGES);
  }

  /** Doesn't wait for the phone. */
  static setPreferredLanguage(language: string): void {
    ReviewUtil.languageStored = ReviewUtil.language.write(language);
  }

  static readonly unsavedChangedBackButton = confirmLeaving;
}
