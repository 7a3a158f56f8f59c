/*
 * Draws a text link that opens the national address search as a modal, passing on the caller's
 * onSelectLocation so that the search screen can hand over a position itself.
 */
import type { MapPoint } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Gets degrees, not the server's scale: 215000000 from the server arrives as 21.5.
   */
  onSelectLocation: (position: MapPoint) => void;
}

/** In Saudi Arabia four letters and four digits name a building. */
export function ShortAddressButton({ navigator, onSelectLocation }: Props) {
  const title = I18n.t("national_address_search");
  const open = () =>
    void navigator.showModal({ screen: "zarn.NationalAddressSearchScreen", passProps: { onSelectLocation } });
  return (
    <Touchable accessibilityLabel={title} onPress={open} style={styles.shortAddress}>
      <Text allowFontScaling style={styles.link}>
        {title}
      </Text>
    </Touchable>
  );
}
