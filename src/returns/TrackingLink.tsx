/*
 * Draws an icon and an underlined text as one link and leaves the navigation to onPress. The
 * hitSlop of 10 makes the touch area larger than the small row looks, and alignSelf in the styles
 * keeps that row from stretching across its parent.
 */
import { I18n } from "../i18n/I18n";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

/** Leads to the steps of a pick-up. */
export const TrackingLink = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityLabel={undefined} hitSlop={10} onPress={onPress} style={styles.link}>
    <Image source={ThemeManager.icons.returnTracking()} style={styles.icon} />
    <Text style={styles.text}>{I18n.t("return_tracking_button_title")}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 6, marginTop: 4 },
  icon: { width: 18, height: 18 },
  text: { fontSize: 14, color: "$accentColor", textDecorationLine: "underline" },
});
