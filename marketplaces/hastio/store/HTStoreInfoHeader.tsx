/*
 * Draws the head of a store's page: picture, name, distance, opening state, least order and
 * delivery time, over a gradient. All of it is derived from the store passed in, and nothing is
 * kept or loaded here. A press on the search bar goes to the store's own search, and a store that
 * is not operational gets a banner below the bar.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { fill } from "../../../src/theme/fill";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { amountOf } from "../../../src/utils/amountOf";
import { isAmount } from "../../../src/utils/isAmount";
import { inCurrency } from "../basket/amounts";
import type { HTStoreData } from "../catalog/HTStoreData";
import { HTImage } from "../kit/HTImage";
import { htNavigation } from "../navigation/htNavigation";
import { HTSearchBar } from "../search/HTSearchBar";
import { StoreStatus } from "../stores";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import { StoreServiceabilityBanner } from "./StoreServiceabilityBanner";

export interface HTStoreInfoHeaderProps {
  store: HTStoreData;
  navigator: ScreenNavigator;
}

/** "Dubai Marina (1.3 km)" */
function areaLineOf({ areaName = "", serviceabilityInfo }: HTStoreData): string {
  // A store without serviceabilityInfo falls back to an empty object, so roadDistance is undefined
  // and the line is the bare area name.
  const { roadDistance, distanceUnit = "" } = serviceabilityInfo ?? {};
  // The distance may come as a number or as text. Both 1.26 and "1.26" pass isAmount, amountOf
  // makes a number of them, and toFixed(1) gives "1.3".
  return isAmount(roadDistance)
    ? `${areaName} (${amountOf(roadDistance).toFixed(1)} ${distanceUnit})`
    : areaName;
}

/** What a store's page begins with: the store, the way to search it, and why it takes no orders. */
export function HTStoreInfoHeader({ store, navigator }: HTStoreInfoHeaderProps) {
  // The optional parts have different tests. A minOrder that amounts to 0 is hidden, while an
  // estimatedDeliveryTime of 0 would still be shown, since it is compared with undefined. The
  // banner needs isOperational to be exactly false; a store that leaves it out gets none.
  const { storeCode, name, image, operationality, minOrder, estimatedDeliveryTime } = store;
  // The gradient is the first child below, so that the row and the search bar are painted over it.
  const { Gradient } = platform.views;
  return (
    <View style={styles.header}>
      <Gradient colors={[HTColors.dropShipOrangeBg, HTColors.white]} style={fill} />
      <View style={styles.row}>
        <HTImage source={image} style={styles.image} />
        <View style={styles.column}>
          <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.line}>{areaLineOf(store)}</Text>
          <StoreStatus operationality={operationality} showOpenCloseTime separator="/ " />
          {amountOf(minOrder) > 0 ? (
            <Text style={styles.line}>
              {I18n.t("ht_store_min_order_value")} - {inCurrency(undefined, minOrder)}
            </Text>
          ) : null}
        </View>
        {estimatedDeliveryTime === undefined ? null : (
          <View style={styles.time}>
            <Text style={styles.minutes}>{estimatedDeliveryTime}</Text>
            <Text style={styles.line}>{I18n.t("ht_store_mins", { count: estimatedDeliveryTime })}</Text>
          </View>
        )}
      </View>
      <HTSearchBar
        placeholderText={I18n.t("ht_store_search_in", { brand: name })}
        customStyle={styles.search}
        onPress={() => htNavigation(navigator).goToStoreSearch(name, storeCode)}
      />
      {operationality?.isOperational === false ? (
        <StoreServiceabilityBanner operationality={operationality} />
      ) : null}
    </View>
  );
}

/**
 * The column's maxWidth is an expression with a $ variable. React Native's own StyleSheet doesn't
 * evaluate such text, so these styles have to go through the theme's.
 */
const styles = StyleSheet.create({
  header: { gap: HTSpacing.level6, padding: HTSpacing.level6 },
  row: { flexDirection: "row", gap: HTSpacing.level6 },
  image: { width: 73, height: 73, borderRadius: HTSpacing.level5 },
  column: { flex: 1, gap: HTSpacing.level1, maxWidth: "0.7 * $screenWidth" },
  name: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level10, fontWeight: "bold" },
  line: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level6 },
  time: { alignSelf: "flex-end", alignItems: "center" },
  minutes: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level10, fontWeight: "bold" },
  search: {
    flexGrow: 0,
    borderWidth: 1,
    borderColor: HTColors.indicatorBackground,
    backgroundColor: HTColors.white,
  },
});
