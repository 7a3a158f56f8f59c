/*
 * Shows the header without its choices, the first reviews of the list in the order given, and a
 * button that opens all of them on a screen of their own. The data comes in ready from the caller;
 * nothing is loaded here. Items and button share one wrapped navigator.
 */
import { useMemo } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import { CustomerReviewHeader } from "../CustomerReviewHeader";
import { CustomerReviewItem } from "../CustomerReviewItem";
import { CustomerReviewsConstants, ReviewsType } from "../CustomerReviewsConstants";
import type { CustomerReviewsData } from "../CustomerReviewsData";
import { ReviewFields } from "../ReviewFields";

export interface CustomerReviewsProps {
  reviewsType?: ReviewsType;
  customerReviews?: CustomerReviewsData;
  sku?: string;
  /**
   * Tracked for sellers only, but handed to the opened screen in either case.
   */
  partnerCode?: string;
  /** For analytics. */
  offerCode?: string;
  /** The product above the full list. */
  item?: { image_key?: string; brand?: string; name?: string };
  /** The customer has chosen another language in the full list. */
  onChangeLanguage?: () => void;
  navigator: ScreenNavigator;
}

/** What customers say of a product or of its seller: the first few, and the way to the others. */
export function CustomerReviews({ customerReviews = {}, navigator, ...thing }: CustomerReviewsProps) {
  // Kept until the navigator changes. A new wrapper at each render would give the memoized items a
  // changed prop and make all of them draw again.
  const opener = useMemo(() => oneAtATime(navigator), [navigator]);
  const { reviewsType = ReviewsType.Product, sku, partnerCode, offerCode, item, onChangeLanguage } = thing;
  // A missing prop has become an empty object by now and ends here as well. The check has to stay
  // below useMemo, because hooks must run in the same order at each render. An object with any
  // key, even an empty list, still gets its header.
  if (Object.keys(customerReviews).length === 0) return null;
  const openAll = () => {
    // Sellers are tracked as a touch with the partner code, anything else as a page with product
    // and offer.
    if (reviewsType === ReviewsType.Seller) {
      AnalyticsZAT.track("touch_seller_infos_reviews", { pac: partnerCode });
    } else AnalyticsZAT.trackPage("pdprating", { sku, ofc: offerCode });
    // The push isn't waited for. onChangeLanguage is only passed along, never called here.
    void opener.push({
      screen: "zarn.ReviewsScreen",
      passProps: { item, sku, offerCode, onChangeLanguage, reviewsType, partnerCode },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  };
  // The button depends on commentCount, not on the length of the list, so it is there even when
  // the few reviews shown are all there are.
  return (
    <View>
      <CustomerReviewHeader reviewsType={reviewsType} reviewsOverview={customerReviews} showViewmore />
      {present(customerReviews.list)
        .slice(0, CustomerReviewsConstants.SHORT_LIST_RECORDS)
        .map((review, index) => (
          <CustomerReviewItem
            key={review[ReviewFields.id] ?? index}
            reviewType={reviewsType}
            review={review}
            navigator={opener}
          />
        ))}
      {amountOf(customerReviews.summary?.commentCount) > 0 && (
        <PrimaryButton
          isOutlined
          title={I18n.t("view_more").toUpperCase()}
          onPress={openAll}
          style={styles.more}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ more: { marginTop: 16 } });
