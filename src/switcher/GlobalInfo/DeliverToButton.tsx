/*
 * Shows one pressable line with a place's name, or an invitation to choose where there is none.
 * Screen readers get the full name, while the visible text may leave out the city.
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
  place?: Pick<AddressData, "area" | "city">;
  onPress: () => void;
}

/** Names the place that orders go to, and opens the choice of another. */
export function DeliverToButton({ place, onPress }: Props) {
  // Without a place, city is undefined and area empty, so the lines below can use both as they
  // are.
  const { city } = place ?? {};
  const area = place?.area ?? "";
  // An empty result of joinWords falls back to the text that asks for a choice. With the area New
  // Cairo and the city Cairo, name holds both for the label, but shown is New Cairo alone.
  const name = joinWords([area, city?.name]) || I18n.t("deliver_to_choose");
  // New Cairo is in Cairo, as its name says.
  const shown = city?.name && area.includes(city.name) ? area : name;
  const { deliveryLocation, arrowDownLocation } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={`${I18n.t("deliver_to")} ${name}`}
      onPress={onPress}
      style={styles.addressButton}
    >
      <Image source={deliveryLocation()} style={styles.pin} />
      <View style={styles.address}>
        <Text style={styles.deliverTo}>{I18n.t("deliver_to")}</Text>
        <View style={styles.place}>
          <Text numberOfLines={1} style={styles.name}>
            {shown}
          </Text>
          <Image source={arrowDownLocation()} style={styles.arrow} />
        </View>
      </View>
    </Touchable>
  );
}
