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
  const name = joinWords([place?.area, place?.city?.name]) || I18n.t("deliver_to_choose");
  const { deliveryLocation, arrowDownLocation } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={`${I18n.t("deliver_to")} ${name}`}
      onPress={onPress}
      style={styles.addressButton}
    >
      <Image source={deliveryLocation()} style={styles.pin} />
      <Text numberOfLines={1} style={styles.address}>
        <Text style={styles.deliverTo}>{I18n.t("deliver_to")} </Text>
        {name}
      </Text>
      <Image source={arrowDownLocation()} style={styles.arrow} />
    </Touchable>
  );
}
