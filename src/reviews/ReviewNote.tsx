/*
 * Draws a fixed text beside an info icon in a light blue box; the caller brings the text already
 * translated.
 */
import { View } from "react-native";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

/** Why there is no review, and can't be one any more. */
export const ReviewNote = ({ text }: { text: string }) => (
  <View style={styles.note}>
    <Image source={ThemeManager.icons.emiLegalInfo()} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The icon keeps its 16 by 16, and the text takes the remaining width, so a long text wraps
 * instead of pushing past the box.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$lightBlueColor",
  },
  icon: { width: 16, height: 16 },
  text: { flex: 1 },
});
