/*
 * Draws a heading and three rows, one for each kind of review, each of which opens the review of
 * that kind for this order. The kind ties it all together: it is the row's key, part of the names
 * under which its texts are found, and what openReview is given.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { usePushOnce } from "../../navigation/usePushOnce";
import { ReviewsType } from "../../reviews/CustomerReviewsConstants";
import { ThemeManager } from "../../theme/ThemeManager";
import { LinkRow } from "../LinkRow";
import { openReview } from "../openReview";
import type { OrderDetailsProps } from "./OrderDetailsScreen";
import { styles } from "./styles";

/** The seller, the delivery and the products can be rated, in the server's words. */
export function ReviewRows({ order, orderNumber, ...props }: OrderDetailsProps) {
  // The rows use this wrapped navigator; props.navigator is not passed on to them.
  const navigator = usePushOnce(props.navigator);
  // Without prompts the rows are still drawn, with undefined for title and description.
  const { reviewPrompts: texts = {} } = order;
  const { sellerGrey, shipment, reviewGrey } = ThemeManager.icons;
  // The icons are kept as functions and called while the rows are drawn.
  const rows = [
    { kind: ReviewsType.Seller, icon: sellerGrey },
    { kind: ReviewsType.Delivery, icon: shipment },
    { kind: ReviewsType.Product, icon: reviewGrey },
  ];
  return (
    <View>
      <Text accessibilityRole="header" style={styles.label}>
        {I18n.t("reviews_section_title")}
      </Text>
      {rows.map(({ kind, icon }) => (
        <LinkRow
          key={kind}
          icon={icon()}
          title={texts[`orderdetails_cta_${kind}`]}
          description={texts[`orderdetails_desc_${kind}`]}
          onPress={() => openReview(navigator, kind, { orderNumber, reviewEntryPoint: "orderdetail" })}
        />
      ))}
    </View>
  );
}
