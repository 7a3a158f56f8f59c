/*
 * Draws a dot and a text side by side; wrapped lines stay clear of the dot.
 */
import { View } from "react-native";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";

/** A line of a list, behind a small dot. */
export const BulletLine = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <View style={styles.bullet} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The dot's margin centres it on the first line: 8 + 5 / 2 = 10.5, half of 21.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: 10, marginTop: 8 },
  bullet: { width: 5, height: 5, marginTop: 8, borderRadius: 3, backgroundColor: "$accentColor" },
  text: { flex: 1, fontSize: 14, lineHeight: 21 },
});
