/*
 * Shows a popup that lists the entries of DailyProductBadges, each as an icon with its translated
 * name. The list is built from that table, in its order, so a badge added there turns up here
 * without a change. The title key also serves as the React key, so two badges must not share one.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { DailyProductBadges } from "../../../../../src/kit/DailyProductBoxBadges";
import { Image } from "../../../../../src/kit/Image";
import { Overlay } from "../../../../../src/kit/Overlay";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/** Explains the signs on the pictures of groceries. */
export const DailyProductBadgesScreen = ({ navigator }: ScreenProps) => (
  <Overlay
    navigator={navigator}
    isPopup
    animationArbitraryHeight={600}
    accessibilityLabel={I18n.t("daily_badge_list_title")}
  >
    {() => (
      <>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("daily_badge_list_title")}
        </Text>
        <View style={styles.badges}>
          {Object.values(DailyProductBadges).map(({ titleKey, icon }) => (
            <View key={titleKey} style={styles.badge}>
              <Image source={icon()} style={styles.icon} />
              <Text allowFontScaling style={styles.name}>
                {I18n.t(titleKey)}
              </Text>
            </View>
          ))}
        </View>
      </>
    )}
  </Overlay>
);

/**
 * Half the width each puts two badges on a line: five fill lines of 2, 2 and 1. Only rowGap is
 * set, since a gap between columns would push two halves past the full width and wrap each onto
 * its own line.
 */
const styles = StyleSheet.create({
  title: {
    padding: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    fontSize: 19,
    fontWeight: "bold",
    textAlign: "center",
  },
  badges: { flexDirection: "row", flexWrap: "wrap", padding: "$edgeSpacing", rowGap: 16 },
  badge: { width: "50%", flexDirection: "row", alignItems: "center", gap: 10 },
  icon: { width: 30, height: 30 },
  name: { flex: 1, fontSize: 14 },
});
