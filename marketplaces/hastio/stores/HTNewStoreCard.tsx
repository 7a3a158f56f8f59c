/*
 * Draws a store as a pressable tile: its picture in a frame, its name in up to two lines and its
 * delivery time below. A press goes to the store's page by its code. Nothing is loaded or kept
 * here.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { HTStoreData } from "../catalog/HTStoreData";
import { HTImage } from "../kit/HTImage";
import { HTTag } from "../kit/HTTag";
import { htNavigation } from "../navigation/htNavigation";
import { styles } from "./styles";

interface HTNewStoreCardProps {
  /**
   * flags may be missing, which means no ribbon. The delivery time is left out only when
   * undefined. With 15, the number is printed first and then passed as count, so that the
   * translated unit can agree with it.
   */
  store: HTStoreData;
  navigator: ScreenNavigator;
}

/** A store as a tile, with a ribbon while it is new. */
export const HTNewStoreCard = ({ store, navigator }: HTNewStoreCardProps) => (
  <Touchable
    accessibilityLabel={undefined}
    onPress={() => htNavigation(navigator).goToStore(store.storeCode)}
    style={styles.tile}
  >
    {store.flags?.isNew ? (
      <HTTag type="rhombus" text={I18n.t("ht_store_new")} customStyle={styles.ribbon} />
    ) : null}
    <View style={styles.tileFrame}>
      <HTImage source={store.image} style={styles.tileImage} />
    </View>
    <Text numberOfLines={2} style={[styles.name, styles.centred]}>
      {store.name}
    </Text>
    {store.estimatedDeliveryTime === undefined ? null : (
      <Text style={[styles.minutesUnit, styles.centred]}>
        {store.estimatedDeliveryTime} {I18n.t("ht_store_mins", { count: store.estimatedDeliveryTime })}
      </Text>
    )}
  </Touchable>
);
