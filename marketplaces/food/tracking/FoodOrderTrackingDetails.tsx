import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { FoodOrderRatingData } from "../FoodOrderRatingData";
import type { FoodOrderTrackingData } from "./FoodOrderTrackingData";
import { FoodServiceGuarantee } from "./FoodServiceGuarantee";

interface Props {
  data: FoodOrderTrackingData;
  orderNr: string;
  navigator: ScreenNavigator;
  onSubmitFeedback: (rating: FoodOrderRatingData) => void;
}

/** From where to where the order goes, and the way to all that it holds. */
export function FoodOrderTrackingDetails({ data, orderNr, navigator, onSubmitFeedback }: Props) {
  const { deliveryType, restaurant, address, miscInfo } = data;
  const { store, addressPin } = ThemeManager.icons;
  const serviceGuarantee = miscInfo?.serviceGuarantee;
  const orderDetails = () =>
    void navigator.push({
      screen: "zarn.FoodMyOrderDetailsScreen",
      passProps: { orderNumber: orderNr, hideTracking: true, onSubmitFeedback },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  return (
    <View style={styles.block}>
      {deliveryType === "self_pickup" ? null : (
        <>
          <Row icon={store()} text={restaurant.name} isOpenEnded={Boolean(serviceGuarantee?.iconUrl)}>
            <FoodServiceGuarantee serviceGuarantee={serviceGuarantee} hideText />
          </Row>
          <View style={styles.line} />
          <Row icon={addressPin()} text={address?.description} />
        </>
      )}
      <Button
        title={I18n.t("food_view_order_details")}
        onPress={orderDetails}
        style={styles.button}
        textStyle={styles.link}
      />
    </View>
  );
}

interface RowProps {
  icon: ImageSource;
  text?: string;
  /** Its last part reaches the edge of the screen. */
  isOpenEnded?: boolean;
  children?: ReactNode;
}

const Row = ({ icon, text, isOpenEnded, children }: RowProps) => (
  <View style={[styles.row, isOpenEnded && styles.openEnded]}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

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
