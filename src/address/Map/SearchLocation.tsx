/*
 * Draws a tappable search box with a title, an optional subtitle and whatever the caller puts
 * beneath it. It holds no state: the texts come in as props, and a press opens the place search as
 * a modal, handing it the caller's own onSelectLocation.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { MapPoint } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /** Gets a position in degrees. */
  onSelectLocation: (position: MapPoint) => void;
  title: string;
  subtitle: string;
  /**
   * Drawn after the Touchable and not inside it, so a press on the footer doesn't open the search.
   */
  footerView?: () => ReactNode;
}

/** Says which place the pin is in, and leads to the search for another. */
export function SearchLocation({ navigator, onSelectLocation, title, subtitle, footerView }: Props) {
  // An empty title falls back to the prompt as well as a missing one; useArea, for one, gives ""
  // while it knows no area.
  const shown = title || I18n.t("search_location");
  const search = () =>
    void navigator.showModal({ screen: "zarn.GooglePlacesScreen", passProps: { onSelectLocation } });
  return (
    <View>
      <Touchable
        activeOpacity={0.9}
        accessibilityLabel={undefined}
        accessibilityHint={I18n.t("search_location")}
        onPress={search}
        style={styles.search}
      >
        <Image source={ThemeManager.icons.mapSearch()} style={styles.searchIcon} />
        <View style={styles.searchTexts}>
          <Text allowFontScaling numberOfLines={2} style={styles.searchTitle}>
            {shown}
          </Text>
          {subtitle ? (
            <Text allowFontScaling numberOfLines={2} style={styles.searchSubtitle}>
              {subtitle}
            </Text>
          ) : null}
        </View>
      </Touchable>
      {footerView?.()}
    </View>
  );
}
