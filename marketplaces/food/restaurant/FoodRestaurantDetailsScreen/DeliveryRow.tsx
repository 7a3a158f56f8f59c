/*
 * Shows the delivery fee, an extra fee for distance and the source of the delivery in one row. The
 * delivery fee decides whether the row exists at all; the other two are lines added to it when
 * they have something to say. Pressing the distance fee opens an overlay that explains it.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { toAmount } from "../../../../src/utils/toAmount";
import type { FoodRestaurantData } from "../../FoodRestaurantData";

export interface DeliveryRowProps {
  navigator: ScreenNavigator;
  restaurant: FoodRestaurantData;
}

/** What the way to the customer costs. */
export function DeliveryRow({ navigator, restaurant }: DeliveryRowProps) {
  const { deliveryInfo } = restaurant;
  // A missing fee must stay apart from 0, because 0 is shown as free delivery.
  const deliveryFee = toAmount(restaurant.deliveryFee);
  // Here 0 needs no meaning of its own, as the line appears for amounts above 0.
  const longDistanceFee = amountOf(restaurant.longDistanceFee);
  // An unknown or negative fee hides the whole row, the distance fee and the source with it.
  if (deliveryFee === undefined || deliveryFee < 0) return null;
  // The texts are looked up at the press and handed over ready to show.
  const explainDistance = () =>
    void navigator.showOverlay({
      screen: "zarn.FoodDeliveryInfoScreen",
      passProps: { title: I18n.t("food_far_away"), description: I18n.t("food_far_away_reason") },
    });
  // With a fee of 0 and a distance fee of 4, the row says that delivery is free and names the 4
  // below it. With 10 and 0, the price of 10 stands without a distance line.
  return (
    <View style={styles.row}>
      <Image source={ThemeManager.icons.foodNoteRider()} style={styles.icon} />
      <View style={styles.texts}>
        {deliveryFee === 0 ? (
          <Text style={[styles.fee, styles.free]}>{I18n.t("food_free_delivery")}</Text>
        ) : (
          <Price price={deliveryFee} isCompact localizationId="food_delivery_for" style={styles.fee} />
        )}
        {longDistanceFee > 0 ? (
          <Touchable accessibilityLabel={undefined} onPress={explainDistance} style={styles.distance}>
            <Price price={longDistanceFee} isCompact localizationId="food_far_away_for" style={styles.line} />
            <Image source={ThemeManager.icons.infoSimple()} style={styles.info} />
          </Touchable>
        ) : null}
        {deliveryInfo?.source ? <Text style={styles.line}>{deliveryInfo.source}</Text> : null}
      </View>
    </View>
  );
}

/**
 * The free style comes after the fee style in its list, so its green replaces the dark colour and
 * the rest is kept.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10, paddingHorizontal: "$edgeSpacing", paddingVertical: 8 },
  icon: { width: 20, height: 20, tintColor: "$foodSlateGray" },
  texts: { flex: 1, gap: 2 },
  fee: { fontSize: 14, lineHeight: 20, fontWeight: "600", color: "$foodChineseBlack" },
  free: { color: "$foodGreen" },
  distance: { flexDirection: "row", alignItems: "center", gap: 5 },
  info: { width: 15, height: 15 },
  line: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
});
