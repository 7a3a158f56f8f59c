import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { abbreviateNumber } from "../../utils/abbreviateNumber";
import { getScoreRating } from "../../utils/getScoreRating";
import { present } from "../../utils/present";
import { CustomerReviewsConstants, ReviewsType } from "../CustomerReviewsConstants";
import type { CustomerReviewsData } from "../CustomerReviewsData";
import { ReviewUtil } from "../ReviewUtil";
import { StarsRating } from "../StarsRating";
import { CustomerReviewItem } from "./CustomerReviewItem";
import { styles } from "./styles";

export interface CustomerReviewsProps {
  reviewsType?: ReviewsType;
  customerReviews?: CustomerReviewsData;
  sku?: string;
  partnerCode?: string;
  /** For analytics. */
  offerCode?: string;
  /** The product above the full list. */
  item?: { image_key?: string; brand?: string; name?: string };
  /** The customer has chosen another language in the full list. */
  onChangeLanguage?: () => void;
  navigator: ScreenNavigator;
}

function openAll({ navigator, ...rest }: CustomerReviewsProps): void {
  const { reviewsType = ReviewsType.Product, sku, partnerCode, offerCode, item, onChangeLanguage } = rest;
  if (reviewsType === ReviewsType.Seller) {
    AnalyticsZAT.track("touch_seller_infos_reviews", { pac: partnerCode });
  } else AnalyticsZAT.trackPage("pdprating", { sku, ofc: offerCode });
  void navigator.push({
    screen: "zarn.ReviewsScreen",
    passProps: { item, sku, offerCode, onChangeLanguage, reviewsType, partnerCode },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
}

/** What customers say of a product or of its seller: the first few, and the way to the others. */
export function CustomerReviews(props: CustomerReviewsProps) {
  const { list, summary } = props.customerReviews ?? {};
  if (!summary) return null;
  const { rating = 0, count = 0, commentCount = 0 } = summary;
  return (
    <View>
      <View style={styles.header}>
        <Text style={[styles.score, { color: ReviewUtil.reviewColor(rating, "rating") }]}>
          {getScoreRating(rating)}
        </Text>
        <View>
          <StarsRating rating={rating} />
          <Text allowFontScaling style={styles.count}>
            {I18n.t("ratings", { count: abbreviateNumber(count) })}
          </Text>
        </View>
      </View>
      {present(list)
        .slice(0, CustomerReviewsConstants.SHORT_LIST_RECORDS)
        .map((review, index) => (
          <CustomerReviewItem key={review.id ?? index} review={review} />
        ))}
      {commentCount > 0 && (
        <Button
          title={I18n.t("view_more").toUpperCase()}
          onPress={() => openAll(props)}
          style={styles.more}
          textStyle={styles.moreText}
        />
      )}
    </View>
  );
}
