/*
 * Shows a tick beside a translated title and description; it has no props or state, so whoever
 * renders it decides when it comes and goes.
 */
import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

/** The review has arrived. */
export const SuccessBanner = () => (
  <View accessibilityRole="alert" style={styles.banner}>
    <Image source={ThemeManager.icons.tick()} style={styles.tick} />
    <View style={styles.texts}>
      <Text style={styles.title}>{I18n.t("review_success_title")}</Text>
      <Text>{I18n.t("review_success_description")}</Text>
    </View>
  </View>
);

/**
 * The texts take the room that the tick leaves, so a long translation wraps beside it instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 14,
    borderRadius: 10,
    backgroundColor: "$lightGreenColor",
  },
  tick: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15, fontWeight: "bold" },
});
