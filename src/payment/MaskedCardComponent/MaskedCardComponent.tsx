/*
 * Renders one line of text in which the card's number, in bold, follows the caller's words. The
 * number is nested in the same text and so wraps along with it, and it passes through
 * `leftToRight` before it is shown.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "../../kit/Text";
import { leftToRight } from "../../utils/leftToRight";

export interface MaskedCardComponentProps {
  maskedCardText: string;
  maskedCard: string;
  style?: StyleProp<ViewStyle>;
}

/** A card's number after what is said about it. */
export const MaskedCardComponent = ({ maskedCardText, maskedCard, style }: MaskedCardComponentProps) => (
  <View style={[styles.line, style]}>
    <Text allowFontScaling style={styles.text}>
      {maskedCardText}
      <Text style={styles.number}> {leftToRight(maskedCard)} </Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center" },
  text: { fontSize: 17 },
  number: { fontSize: 17, fontWeight: "bold" },
});
