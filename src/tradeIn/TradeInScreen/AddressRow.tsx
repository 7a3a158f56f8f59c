/*
 * Shows the pickup address as a row to tap, or an invitation to add one if there is none yet.
 * Whether the address can be served is decided by the caller; the row only turns that into a
 * warning and a different style. It can still be tapped then, since a tap is the way to another
 * address.
 */
import { View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  /**
   * An empty object stands for no address: the id alone tells the two cases apart.
   */
  address: AddressData;
  isSupported: boolean;
  onPress: () => void;
}

/** Where the old device is fetched. Nobody can come everywhere. */
export function AddressRow({ address, isSupported, onPress }: Props) {
  const { deliveryLocation, chevronDown } = ThemeManager.icons;
  const { id, streetAddress, area, city } = address;
  // The id is tested first because the empty address is not supported either, and there is nothing
  // to warn about: no id and false give false, an id and false give true.
  const isUnsupported = Boolean(id) && !isSupported;
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={onPress}
      style={[styles.address, isUnsupported && styles.unsupportedAddress]}
    >
      <Image source={deliveryLocation()} style={styles.icon} />
      {id ? (
        <>
          <View style={styles.place}>
            <Text allowFontScaling style={styles.addressTitle}>
              {I18n.t("trade_in_address_title")}
            </Text>
            <Text allowFontScaling numberOfLines={1} style={styles.addressText}>
              {joinWords([streetAddress, area, city?.name])}
            </Text>
            {isUnsupported ? (
              <Text allowFontScaling style={styles.warning}>
                {I18n.t("address_not_for_trade_in")}
              </Text>
            ) : null}
          </View>
          <Image source={chevronDown()} style={styles.icon} />
        </>
      ) : (
        <Text allowFontScaling style={styles.addressTitle}>
          {I18n.t("add_new_address")}
        </Text>
      )}
    </Touchable>
  );
}
