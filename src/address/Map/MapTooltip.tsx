/*
 * Shows a card of hints about the map the first time it is opened on a device, and remembers that
 * in a stored flag. The flag is read after the first render; until the answer comes, and for good
 * if it is already set, nothing is drawn. Closing the card changes just the local state.
 */
import { useEffect, useState } from "react";
import { I18nManager, ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image, type ImageSource } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { TooltipArrow } from "../../kit/Tooltip";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { storedFlag } from "../../utils/storedFlag";
import { styles } from "./styles";

const seen = storedFlag("@ZarnAppStore:mapTooltip");

function Hint({ text, icon, name }: { text: string; icon?: ImageSource; name?: string }) {
  return (
    <View style={styles.hint}>
      {icon ? <Image source={icon} style={styles.hintIcon} /> : null}
      <Text allowFontScaling style={styles.hintText}>
        {text}
        {name ? <Text style={styles.hintName}> {name}</Text> : null}
      </Text>
    </View>
  );
}

/** Explains the map to those who have not used it before. */
export function MapTooltip() {
  // Starts hidden, so that those who know the map don't see the card flash up while the flag is
  // read.
  const [isTooltipVisible, toggleTooltipVisibility] = useState(false);
  useEffect(() => {
    let isMounted = true;
    void seen.read().then((isKnown) => {
      // The read may finish after the map is left. Then the card wasn't seen, so the flag stays
      // unset and the hints come next time.
      if (isKnown || !isMounted) return;
      toggleTooltipVisibility(true);
      // Set as soon as the card is shown and not when it is closed, so leaving without closing it
      // counts as seen too.
      void seen.set();
    });
    return () => {
      isMounted = false;
    };
  }, []);
  if (!isTooltipVisible) return null;
  const { icons, images } = ThemeManager;
  return (
    <View style={styles.tooltip}>
      <View style={styles.tooltipTop}>
        <Text allowFontScaling accessibilityRole="header" style={styles.tooltipTitle}>
          {I18n.t("core_map_tooltip_title")}
        </Text>
        <Touchable accessibilityLabel={I18n.t("close")} onPress={() => toggleTooltipVisibility(false)}>
          <Image source={images.mapTooltipClose()} style={styles.hintIcon} />
        </Touchable>
      </View>
      <ScrollView contentContainerStyle={styles.hints}>
        <Hint text={I18n.t("core_map_toottip_decsription")} />
        <Hint
          text={I18n.t("core_map_toottip_locate_me")}
          icon={images.location()}
          name={I18n.t("locate_me")}
        />
        <Hint text={I18n.t("core_map_toottip_search_bar")} icon={icons.mapSearch()} name={I18n.t("search")} />
        <Hint text={I18n.t("core_map_tooltip_drag_pin")} icon={icons.mapPin()} />
      </ScrollView>
      <TooltipArrow position={I18nManager.isRTL ? "bottomRight" : "bottomLeft"} />
    </View>
  );
}
