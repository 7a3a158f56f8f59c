/*
 * Lists the facts of an order beneath the store it comes from. HTOrderInfoSection turns the order
 * and its tracking data into title and value pairs, has HTOrderInfoItem draw each, and gives
 * HTOrderInfoHeader the handler that opens StoreInfoPopup. The header knows nothing of navigation;
 * it only calls what it is given. Tracking data may be absent, and then the delivery address is
 * blank while the rest still shows.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { inCurrency } from "../basket/amounts";
import { HTImage } from "../kit/HTImage";
import { htNavigation } from "../navigation/htNavigation";
import type { HTOrderData, HTTrackOrderData } from "../orders/HTOrderData";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import { formatTo12Hours } from "../utils/formatTo12Hours";
import { StoreInfoPopup } from "./StoreInfoPopup";

/**
 * Taken from the order's own type, so a change there is followed here.
 */
type StoreInfo = HTOrderData["storeInfo"];

interface HTOrderInfoSectionProps {
  order: HTOrderData;
  /**
   * Supplies the delivery address here and is passed on whole to the store's popup.
   */
  trackOrder?: HTTrackOrderData;
  navigator: ScreenNavigator;
}

/** From which store an order comes. */
export const HTOrderInfoHeader = (props: { storeInfo: StoreInfo; handleOnPress: () => void }) => {
  // The store may be missing: each read is guarded, so the header keeps its place and its button
  // with the picture, name and address unset.
  const { storeInfo, handleOnPress } = props;
  return (
    <View style={styles.header}>
      <HTImage source={storeInfo?.image} style={styles.logo} />
      <View style={styles.store}>
        <Text numberOfLines={1} style={styles.name}>
          {storeInfo?.name}
        </Text>
        <Text numberOfLines={1} style={styles.title}>
          {storeInfo?.address}
        </Text>
      </View>
      <Touchable
        accessibilityLabel={I18n.t("ht_tracking_store_info")}
        onPress={handleOnPress}
        style={styles.more}
      >
        <Image source={Icons.threeDotsCircled()} style={styles.more} />
      </Touchable>
    </View>
  );
};

/**
 * A missing value leaves the title standing above an empty text; the row isn't dropped.
 */
export const HTOrderInfoItem = ({ item: { title, value } }: { item: { title: string; value?: string } }) => (
  <View style={styles.item}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/** All about an order that is on its way. */
export function HTOrderInfoSection({ order, trackOrder, navigator }: HTOrderInfoSectionProps) {
  const { storeInfo, orderRef, createdAt, orderTotal, currencyCode } = order;
  // The order of this list is the order on the screen. The titles serve as React keys below, so no
  // two may read the same in any language. A createdAt that is missing is passed through as it is
  // and never reaches formatTo12Hours.
  const items = [
    { title: I18n.t("ht_tracking_order_number"), value: orderRef },
    { title: I18n.t("ht_tracking_deliver_to"), value: trackOrder?.address?.description },
    { title: I18n.t("ht_tracking_order_time"), value: createdAt && formatTo12Hours(createdAt) },
    { title: I18n.t("ht_tracking_order_total"), value: inCurrency(currencyCode, orderTotal) },
  ];
  // The popup is created at the press with the store and tracking data of that render, so later
  // props don't flow into one that is already open.
  const showStore = () =>
    htNavigation(navigator).showOverlay(<StoreInfoPopup store={storeInfo} trackOrder={trackOrder} />);
  return (
    <View style={styles.section}>
      <HTOrderInfoHeader storeInfo={storeInfo} handleOnPress={showStore} />
      {items.map((item) => (
        <HTOrderInfoItem key={item.title} item={item} />
      ))}
    </View>
  );
}

/**
 * The logo is a circle because its radius is half its side, and that holds only while width and
 * height stay equal.
 */
const styles = StyleSheet.create({
  section: { gap: HTSpacing.level6, padding: HTSpacing.level8 },
  header: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level6 },
  logo: {
    width: HTSpacing.level14,
    height: HTSpacing.level14,
    borderWidth: 1,
    borderRadius: HTSpacing.level14 / 2,
    borderColor: HTColors.backgroundCanvas,
  },
  store: { flex: 1, alignItems: "flex-start" },
  name: { fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  more: { width: 32, height: 32 },
  item: { alignItems: "flex-start", gap: HTSpacing.level1 },
  title: { fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
  value: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontPrimary },
});
