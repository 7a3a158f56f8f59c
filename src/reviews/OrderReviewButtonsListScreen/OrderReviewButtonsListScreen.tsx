/*
 * Shows a sheet with a row each for the seller, the delivery and the product of an order, and
 * reports the one pressed. The rows come from one list that pairs a kind of review with its icon;
 * the kind also picks the row's texts out of `reviewPrompts` and is what the opener's callback
 * receives. The callback is not called directly but handed to `leaveFor`, which comes from the
 * same `useSheet` as the props that drive the overlay.
 */
import { View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, useSheet } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ReviewsType } from "../CustomerReviewsConstants";
import type { ReviewPrompts } from "../ReviewRecords";

export interface OrderReviewButtonsListScreenProps extends ScreenProps {
  reviewPrompts?: ReviewPrompts;
  /**
   * Optional: without it, the step handed to `leaveFor` does nothing.
   */
  onReviewButtonClicked?: (kind: ReviewsType) => void;
}

/** What of an order to review: who sold it, how it came, or what it is. */
export function OrderReviewButtonsListScreen(props: OrderReviewButtonsListScreenProps) {
  // With no prompts the lookups below find nothing, and the rows are drawn with blank texts
  // instead of failing.
  const { navigator, reviewPrompts = {}, onReviewButtonClicked } = props;
  const { sheet, leaveFor } = useSheet();
  const { sellerReview, deliveryReview, productReview, arrowRight } = ThemeManager.icons;
  // The order here is the order on screen. Each kind's value ends two prompt keys, one after
  // `orderdetails_cta_` and one after `orderdetails_desc_`, so a further kind needs both prompts.
  // It is the React key as well and must not repeat.
  const rows = [
    { kind: ReviewsType.Seller, icon: sellerReview },
    { kind: ReviewsType.Delivery, icon: deliveryReview },
    { kind: ReviewsType.Product, icon: productReview },
  ];
  // The height given for the animation is 65% of the screen's: 520 on a screen 800 high.
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      animationArbitraryHeight={0.65 * ThemeManager.metrics.screenHeight()}
    >
      {() => (
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("review_this_order")}
          </Text>
          {rows.map(({ kind, icon }) => (
            <Touchable
              key={kind}
              accessibilityLabel={undefined}
              onPress={() => leaveFor(() => onReviewButtonClicked?.(kind))}
              style={styles.row}
            >
              <Image source={icon()} style={styles.icon} />
              <View style={styles.texts}>
                <Text style={styles.name}>{reviewPrompts[`orderdetails_cta_${kind}`]}</Text>
                <Text style={styles.description}>{reviewPrompts[`orderdetails_desc_${kind}`]}</Text>
              </View>
              <Image source={arrowRight()} style={styles.arrow} />
            </Touchable>
          ))}
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    padding: "$edgeSpacing",
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  title: { marginBottom: 8, fontSize: 18, fontWeight: "bold" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    minHeight: 64,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 15, fontWeight: "bold" },
  description: { color: "$steelColor" },
  arrow: { width: 14, height: 14 },
});
