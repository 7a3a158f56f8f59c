/*
 * Draws a trophy beside a translated count; it doesn't check for 0 itself, so the caller has to
 * leave it out for a day without trophies, as ZURTimelineItem does.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURText } from "../shell/ZURText";

/** The trophies that a day has brought. */
export const ZURTimelineRewards = ({ count }: { count: number }) => (
  <View style={styles.row}>
    <Image source={ThemeManager.icons.zurTrophy()} style={styles.icon} />
    <ZURText weight="semibold" style={styles.count}>
      {I18n.t("zur_x", { count })}
    </ZURText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 2, marginTop: 4 },
  icon: { width: 12, height: 12 },
  count: { fontSize: 10, lineHeight: 12, color: "$whiteColor" },
});
