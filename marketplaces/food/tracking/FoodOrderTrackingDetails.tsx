/*
 * Draws the restaurant, the customer's address and a button to the order's details, one below the
 * other. It keeps no state: the rows come from the tracking data, and the button pushes the
 * details screen. The parent's feedback callback is passed on to that screen and isn't called
 * here.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { FoodOrderRatingData } from "../FoodOrderRatingData";
import type { FoodOrderTrackingData, FoodServiceGuaranteeData } from "./FoodOrderTrackingData";
import { FoodServiceGuarantee } from "./FoodServiceGuarantee";

interface Props {
  data: FoodOrderTrackingData;
  /**
   * Opens the details; it is separate from the orderRef in data, which is the number meant for the
   * customer's eyes.
   */
  orderNr: string;
  navigator: ScreenNavigator;
  onSubmitFeedback: (rating: FoodOrderRatingData) => void;
}

/** From where to where the order goes, and the way to all that it holds. */
export function FoodOrderTrackingDetails({ data, orderNr, navigator, onSubmitFeedback }: Props) {
  const { deliveryType, restaurant, address, miscInfo } = data;
  // With the bottom tabs hidden, drawBehind lets the pushed screen use the space that they would
  // take up. The result of the push is dropped, so nothing here waits for it.
  const orderDetails = () =>
    void navigator.push({
      screen: "zarn.FoodMyOrderDetailsScreen",
      passProps: { orderNumber: orderNr, hideTracking: true, onSubmitFeedback },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  // An order that the customer collects shows the button alone. Otherwise each row depends on its
  // own text: without a name the restaurant goes, badge included, while the address can stay.
  return (
    <View style={styles.block}>
      {deliveryType === "self_pickup" ? null : (
        <>
          {restaurant.name ? (
            <Restaurant name={restaurant.name} serviceGuarantee={miscInfo?.serviceGuarantee} />
          ) : null}
          {address?.description ? <Address description={address.description} /> : null}
        </>
      )}
      <DetailsButton onPress={orderDetails} />
    </View>
  );
}

interface RestaurantProps {
  name: string;
  /**
   * Its iconUrl alone decides whether the row gives up the padding at its end; a guarantee with
   * nothing but a displayText leaves the row as it is.
   */
  serviceGuarantee?: FoodServiceGuaranteeData;
}

/** Its badge reaches the edge of the screen. */
const Restaurant = ({ name, serviceGuarantee }: RestaurantProps) => (
  <View style={[styles.row, serviceGuarantee?.iconUrl ? styles.openEnded : null]}>
    <Image source={ThemeManager.icons.store()} style={styles.icon} />
    <Text style={styles.text}>{name}</Text>
    <FoodServiceGuarantee serviceGuarantee={serviceGuarantee} hideText />
  </View>
);

/**
 * The dividing line belongs to the address, so that a restaurant without one has no stray line
 * below it.
 */
const Address = ({ description }: { description: string }) => (
  <>
    <View style={styles.line} />
    <View style={styles.row}>
      <Image source={ThemeManager.icons.addressPin()} style={styles.icon} />
      <Text style={styles.text}>{description}</Text>
    </View>
  </>
);

const DetailsButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    title={I18n.t("food_view_order_details")}
    onPress={onPress}
    style={styles.button}
    textStyle={styles.link}
  />
);

/**
 * paddingEnd in openEnded outweighs the row's paddingHorizontal at that one side. It follows the
 * direction of writing, so in Arabic it is the left edge that the badge reaches.
 */
const styles = StyleSheet.create({
  block: { borderTopWidth: 8, borderColor: "$foodLightBlueColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
    paddingHorizontal: "$edgeSpacing",
  },
  openEnded: { paddingEnd: 0 },
  icon: { width: 20, height: 20 },
  text: { flex: 1, fontSize: "$increasedBaseFont", lineHeight: 20, color: "$foodChineseBlack" },
  line: { height: 1, marginHorizontal: "$edgeSpacing", backgroundColor: "$foodBrightGray" },
  button: { minHeight: 56, alignItems: "center", justifyContent: "center" },
  link: { fontSize: "$increasedLargeFont", fontWeight: "bold", color: "$pinkColor" },
});
