/*
 * Draws a short message in a small box and marks it as an alert for screen readers. The caller's
 * style comes last, so it can place the box and override its looks.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";

/** Says in a few words what has just been done. */
export const Notice = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View accessibilityRole="alert" accessibilityLiveRegion="polite" style={[styles.notice, style]}>
    <Text allowFontScaling style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  notice: {
    minHeight: 30,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: "#666666",
  },
  text: { textAlign: "center", fontSize: 13, lineHeight: 18, color: "$whiteColor" },
});
