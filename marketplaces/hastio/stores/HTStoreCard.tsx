/*
 * Draws a store as a pressable card in two shapes, and a press on either goes to the store by its
 * storeCode. HTStoreCard takes its layout from full: without it the card gets a fixed width and
 * height, a smaller picture and a name of one line, and leaves out distance, tag and delivery
 * time. HTStoreCardMini is a component of its own that reads the store directly and shows no
 * status. Both draw on the shared styles, so a change there reaches both.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { isAmount } from "../../../src/utils/isAmount";
import type { HTStoreData } from "../catalog/HTStoreData";
import { HTDivider } from "../kit/HTDivider";
import { HTImage } from "../kit/HTImage";
import { HTTag } from "../kit/HTTag";
import { htNavigation } from "../navigation/htNavigation";
import { StoreStatus } from "./StoreStatus";
import { styles } from "./styles";

export interface HTStoreCardProps {
  store: HTStoreData;
  /**
   * Handed to htNavigation at the moment of the press, not while rendering.
   */
  navigator: ScreenNavigator;
  /** All that there is to say, over the whole width. */
  full?: boolean;
}

/** A store in a list, or in a row of them. */
export function HTStoreCard({ store, navigator, full = false }: HTStoreCardProps) {
  const { name, image, areaName, serviceabilityInfo, operationality, estimatedDeliveryTime } = store;
  // A store without serviceabilityInfo yields two undefined values here instead of throwing, and
  // the distance is then left out.
  const { roadDistance, distanceUnit } = serviceabilityInfo ?? {};
  // The distance needs full, a unit and a roadDistance that isAmount accepts; with 2.4 and "km" it
  // reads "2.4 km" after a divider. The delivery time is compared with undefined rather than
  // tested for truth, so 0 minutes still shows.
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => htNavigation(navigator).goToStore(store.storeCode)}
      style={[styles.card, !full && styles.short]}
    >
      <HTImage source={image} style={full ? styles.image : styles.smallImage} />
      <View style={styles.column}>
        <Text numberOfLines={full ? 2 : 1} style={styles.name}>
          {name}
        </Text>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.area}>
            {areaName}
          </Text>
          {full && distanceUnit && isAmount(roadDistance) ? (
            <>
              <HTDivider alignment="vertical" length={12} />
              <Text style={styles.area}>
                {roadDistance} {distanceUnit}
              </Text>
            </>
          ) : null}
        </View>
        <StoreStatus operationality={operationality} showOpenCloseTime variant={full ? "full" : "small"} />
        {full && <HTTag type="free-delivery" />}
      </View>
      {full && estimatedDeliveryTime !== undefined ? (
        <View style={styles.time}>
          <Text style={styles.minutes}>{estimatedDeliveryTime}</Text>
          <Text style={styles.minutesUnit}>{I18n.t("ht_store_mins", { count: estimatedDeliveryTime })}</Text>
        </View>
      ) : null}
    </Touchable>
  );
}

/** Its name and where it is. */
export const HTStoreCardMini = ({ store, navigator }: Omit<HTStoreCardProps, "full">) => (
  <Touchable
    accessibilityLabel={undefined}
    onPress={() => htNavigation(navigator).goToStore(store.storeCode)}
    style={[styles.card, styles.mini]}
  >
    <HTImage source={store.image} style={styles.image} />
    <View style={styles.column}>
      <Text numberOfLines={1} style={styles.name}>
        {store.name}
      </Text>
      <Text numberOfLines={1} style={styles.area}>
        {store.areaName}
      </Text>
    </View>
  </Touchable>
);
