/*
 * Lays out the progress bar, the title and description of the stage, and below them one of two
 * things: the delivery rating once the order may be rated, or else what to expect until then. The
 * tracking data decides between them on each render. Descriptions and bullet points carry mark-up
 * and go through HtmlView with the shared unscaled props, while the title and the note are plain
 * text.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { toAmount } from "../../../../src/utils/toAmount";
import { FoodOrderStatus } from "../../FoodConstants";
import { FoodRatingInfo } from "../../rating/FoodRatingInfo";
import type { FoodOrderTrackingData } from "../FoodOrderTrackingData";
import { Estimate } from "./Estimate";
import type { FoodOrderTrackingStatusProps } from "./FoodOrderTrackingStatusProps";
import { ProgressBar } from "./ProgressBar";
import { unscaled } from "./unscaled";

/** The stage that the order has reached. */
export function StatusBlock({ data, rating, ...order }: FoodOrderTrackingStatusProps) {
  // What remains of the props, gathered in order, goes to the rating unchanged: the order number,
  // the navigator and the feedback handler.
  const { status, deliveryType, progressBarNumber, title, description, restaurant, ratingInfo } = data;
  // Being delivered isn't enough: the metadata must say true outright, so missing rating info
  // leaves the expectation in place.
  const isRateable =
    status === FoodOrderStatus.delivered &&
    ratingInfo?.deliveryRatingMetadata?.deliveryRatingAllowed === true;
  // A rating given since the page was opened wins over the one in the data, so that older data
  // doesn't undo what the customer has just chosen.
  return (
    <View style={styles.block}>
      <ProgressBar rank={toAmount(progressBarNumber)} isPickup={deliveryType === "self_pickup"} />
      <View aria-live="polite" style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {description ? (
          <HtmlView value={description} stylesheet={{ p: styles.text }} nodeComponentProps={unscaled} />
        ) : null}
      </View>
      {isRateable ? (
        <FoodRatingInfo
          {...order}
          mode="delivery"
          outletName={restaurant.name}
          outletImage={restaurant.logoImage}
          rating={rating ?? ratingInfo}
        />
      ) : (
        <Expectation data={data} />
      )}
    </View>
  );
}

/** When it comes, and what to know until then. */
function Expectation({ data }: { data: FoodOrderTrackingData }) {
  const { deliveryType, estimate, orderRef, bulletPoints = [], noteMessage } = data;
  // This icon is rendered as a component, unlike those that the neighbouring cards call for an
  // image source. JSX needs the capital letter to take the variable for a component rather than a
  // host element.
  const Check = ThemeManager.icons.foodCheckGreenCircleSmall;
  // Each part stands only if it has content. The row needs an estimate with a time or a reference;
  // an estimate object without a time doesn't open it. The points are keyed by position, so two
  // points with the same text don't clash.
  return (
    <>
      {estimate?.time || orderRef ? (
        <View style={styles.row}>
          {estimate?.time ? <Estimate estimate={estimate} deliveryType={deliveryType} /> : null}
          {orderRef ? (
            <Text style={styles.reference}>
              {`${I18n.t("food_order_id")}: `}
              <Text style={styles.number}>{orderRef}</Text>
            </Text>
          ) : null}
        </View>
      ) : null}
      {bulletPoints.length > 0 ? (
        <View style={styles.points}>
          {bulletPoints.map((point, index) => (
            <View key={index} style={styles.point}>
              <View style={styles.check}>
                <Check />
              </View>
              <HtmlView
                value={point}
                stylesheet={{ p: styles.text }}
                nodeComponentProps={unscaled}
                style={styles.pointText}
              />
            </View>
          ))}
        </View>
      ) : null}
      {noteMessage ? <Text style={styles.note}>{noteMessage}</Text> : null}
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, paddingTop: 16, paddingHorizontal: "$edgeSpacing" },
  texts: { gap: 4 },
  title: { fontSize: 20, lineHeight: 26, fontWeight: "bold", color: "$foodChineseBlack" },
  text: { fontSize: "$increasedBaseFont", lineHeight: 20, color: "$foodPaleBlack" },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    justifyContent: "space-between",
    gap: 8,
  },
  reference: { fontSize: 13, lineHeight: 24, color: "$foodSlateGray" },
  number: { fontWeight: "bold", color: "$foodChineseBlack" },
  points: { gap: 8 },
  point: { flexDirection: "row", gap: 8 },
  check: { marginTop: 3 },
  pointText: { flex: 1 },
  note: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
});
