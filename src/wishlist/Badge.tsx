/*
 * Draws its text in blue on a light blue ground with rounded corners; translating it is up to the
 * caller, as with `I18n.t("shared")`.
 */
import { View } from "react-native";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";

/** A word beside the name of a list. */
export const Badge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 6, backgroundColor: "$lightBlueColor" },
  text: { fontSize: 11, fontWeight: "600", color: "$blueColor" },
});
