/*
 * Draws the score with its stars and count, the bars for each rating where there is a breakdown,
 * and below them the language pills and the sort button. It keeps no state: a press on a pill only
 * tells the caller, who has to pass the new languageFilter back before another pill looks
 * selected. Sellers with a breakdown get score and bars side by side, everything else one below
 * the other.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { abbreviateNumber } from "../../utils/abbreviateNumber";
import { getScoreRating } from "../../utils/getScoreRating";
import { present } from "../../utils/present";
import { CustomerRatingInfo } from "../CustomerRatingInfo";
import { CustomerReviewsConstants, ReviewsType } from "../CustomerReviewsConstants";
import type { CustomerReviewsData } from "../CustomerReviewsData";
import { StarsRating } from "../StarsRating";

interface Props {
  /**
   * Only Seller is told apart, for title and layout. Any other value, or none, gets the title for
   * products.
   */
  reviewsType?: ReviewsType;
  /**
   * Each part may be missing. Without a summary, rating and count are taken as 0; without a
   * breakdown the bars go; without languages the usual ones are still offered.
   */
  reviewsOverview: Pick<CustomerReviewsData, "breakdown" | "languages" | "summary">;
  /** Of a list in a page, which offers the whole list and nothing to choose. */
  showViewmore?: boolean;
  /**
   * Adds a loader behind the last pill. Pills and sort button still take presses meanwhile.
   */
  isLoading?: boolean;
  /**
   * Compared with the key of each pill. Where it is left out or fits none, no pill is selected.
   */
  languageFilter?: string;
  onChangeLanguageFilter?: (language: string) => void;
  onSort?: () => void;
}

const { ALL_LANGUAGES, LANGUAGES } = CustomerReviewsConstants;

/** The usual languages first, then the others that somebody wrote in. */
function offeredLanguages(written: CustomerReviewsData["languages"]) {
  // The server may name a usual language too. It is dropped here, since a key that came twice
  // would give two pills and clash as a React key. With "en" and "fr" written, only "fr" is added
  // behind the usual three.
  const others = present(written).filter(({ key }) => !LANGUAGES.some((usual) => usual.key === key));
  // Only the entry for all languages is translated, and at each render, so its label in the
  // constants never reaches the screen. The others keep their own names.
  return [...LANGUAGES, ...others].map(({ key, label }) => ({
    key,
    label: key === ALL_LANGUAGES ? I18n.t("review_all_languages") : label,
  }));
}

/** What customers think on the whole, and in which language and order to read what they wrote. */
export function CustomerReviewHeader(props: Props) {
  const { reviewsType, reviewsOverview, showViewmore, isLoading, languageFilter } = props;
  // count is used twice: shortened in the text beside the stars, and in full as the total of the
  // bars. That is why a bar shows a share of all ratings and not of the largest count.
  const { rating = 0, count = 0 } = reviewsOverview.summary ?? {};
  const breakdown = present(reviewsOverview.breakdown);
  // Needs bars as well as a seller: without them the score would be squeezed into its 40% with
  // nothing beside it. The same flag picks the smaller text and star for the bars, which then have
  // only 55% of the width.
  const isBeside = reviewsType === ReviewsType.Seller && breakdown.length > 0;
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t(reviewsType === ReviewsType.Seller ? "seller_reviews_title" : "product_reviews_title")}
      </Text>
      <View style={isBeside && styles.beside}>
        <View style={[styles.score, isBeside && styles.scoreBeside]}>
          <Text style={styles.figure}>{getScoreRating(rating)}</Text>
          <View style={styles.stars}>
            <StarsRating rating={rating} />
            <Text allowFontScaling style={styles.count}>
              {I18n.t("ratings", { count: abbreviateNumber(count) })}
            </Text>
          </View>
        </View>
        {breakdown.length > 0 ? (
          <View style={isBeside && styles.breakdownBeside}>
            <CustomerRatingInfo
              values={breakdown}
              total={count}
              textStyle={isBeside && styles.smallText}
              iconStyle={isBeside && styles.smallStar}
            />
          </View>
        ) : null}
      </View>
      {showViewmore ? null : (
        <View style={styles.choices}>
          <ScrollView
            horizontal
            accessibilityRole="radiogroup"
            showsHorizontalScrollIndicator={false}
            style={styles.languages}
            contentContainerStyle={styles.pills}
          >
            {offeredLanguages(reviewsOverview.languages).map(({ key, label }) => {
              // What is read aloud and what is seen, the colours of the pill and of its text, all
              // hang on this one comparison, so they change together.
              const isSelected = key === languageFilter;
              return (
                <Button
                  key={key}
                  accessibilityRole="radio"
                  aria-checked={isSelected}
                  title={label}
                  onPress={() => props.onChangeLanguageFilter?.(key)}
                  style={[styles.pill, isSelected && styles.selectedPill]}
                  textStyle={isSelected ? styles.selectedText : styles.pillText}
                />
              );
            })}
            {isLoading ? <Loader size={20} /> : null}
          </ScrollView>
          <Button
            title={I18n.t("sort")}
            onPress={props.onSort}
            renderBefore={() => <Image source={ThemeManager.icons.sortIcon()} style={styles.sortIcon} />}
            style={styles.sort}
            textStyle={styles.sortText}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Side by side, 40% for the score and 55% for the bars leave 5% free between them. The radius of a
 * pill is half of its minHeight, 17 of 34, which makes its ends round; a taller pill needs a
 * larger radius to stay so.
 */
const styles = StyleSheet.create({
  header: { gap: 14, paddingVertical: 14 },
  title: { fontSize: 18, fontWeight: "bold", color: "$charcoalGreyColor" },
  beside: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  score: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 4 },
  scoreBeside: { width: "40%", flexDirection: "column", alignItems: "flex-start", gap: 4 },
  breakdownBeside: { width: "55%" },
  smallText: { fontSize: 12 },
  smallStar: { width: 12, height: 12 },
  figure: { fontSize: 34, lineHeight: 40, fontWeight: "bold" },
  stars: { gap: 2 },
  count: { fontSize: 12, color: "$steelColor" },
  choices: { flexDirection: "row", alignItems: "center", gap: 8 },
  languages: { flex: 1 },
  pills: { alignItems: "center", gap: 8 },
  pill: {
    minHeight: 34,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 17,
    backgroundColor: "$whiteColor",
  },
  selectedPill: { borderColor: "$accentColor", backgroundColor: "$accentColor" },
  pillText: { fontSize: 13, color: "$charcoalGreyColor" },
  selectedText: { fontSize: 13, fontWeight: "bold", color: "$whiteColor" },
  sort: { flexDirection: "row", alignItems: "center", minHeight: 34 },
  sortIcon: { width: 16, height: 16, marginEnd: 4, tintColor: "$accentColor" },
  sortText: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
