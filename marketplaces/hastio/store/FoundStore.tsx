/*
 * Draws a row with a store's picture, name, area and opening state, and at its end the delivery
 * time and fee. The whole row is one touch target that opens the store by its code. It holds no
 * state and loads nothing: everything shown comes from the store record passed in.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { inCurrency } from "../basket/amounts";
import type { HTGroupedStore } from "../catalog/HTWidgetData";
import { HTImage } from "../kit/HTImage";
import { htNavigation } from "../navigation/htNavigation";
import { StoreStatus } from "../stores";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

interface FoundStoreProps {
  store: HTGroupedStore;
  navigator: ScreenNavigator;
}

/** The store above what was found in it. */
export function FoundStore({ store, navigator }: FoundStoreProps) {
  // Time and fee are compared with undefined and not tested for truth, so a fee of 0 is still
  // shown, while a missing one leaves out both the amount and the rider icon.
  const { storeCode, name, image, areaName, operationality, estimatedDeliveryTime, deliveryFee } = store;
  // The label is left undefined, so that React Native can form one from the texts inside the row.
  // The number of minutes is written out here and also passed as count, which lets the translation
  // choose the word form that fits it: 1 and 25 may need different ones.
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => htNavigation(navigator).goToStore(storeCode)}
      style={styles.row}
    >
      <HTImage source={image} style={styles.image} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.line}>
          {areaName}
        </Text>
        <StoreStatus operationality={operationality} showOpenCloseTime variant="small" />
      </View>
      <View style={styles.end}>
        {estimatedDeliveryTime === undefined ? null : (
          <Text style={styles.time}>
            {estimatedDeliveryTime} {I18n.t("ht_store_mins", { count: estimatedDeliveryTime })}
          </Text>
        )}
        {deliveryFee === undefined ? null : (
          <View style={styles.fee}>
            <Image source={Icons.driver()} style={styles.rider} />
            <Text style={styles.line}>{inCurrency(undefined, deliveryFee)}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The texts take the width that the picture and the end column leave over. Together with the limit
 * of one line, this cuts a long name short and doesn't let it push the time and fee out of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level5,
    paddingHorizontal: HTSpacing.level6,
  },
  image: { width: 40, height: 40, borderRadius: HTSpacing.level4 },
  texts: { flex: 1, gap: HTSpacing.level1 },
  name: { color: HTColors.black, fontSize: HTFontSizes.level7, fontWeight: "bold" },
  line: { color: HTColors.fontSecondary, fontSize: HTFontSizes.level5 },
  end: { alignItems: "flex-end", gap: HTSpacing.level2 },
  time: { color: HTColors.primary, fontSize: HTFontSizes.level6, fontWeight: "bold" },
  fee: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level2 },
  rider: { width: 16, height: 16 },
});
