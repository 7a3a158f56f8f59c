/*
 * Draws a short status text in a coloured pill, or nothing where there is no text. The colour
 * given replaces the default background, and `style` comes last, so it wins over both.
 */
import type { StyleProp, TextStyle } from "react-native";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props {
  /**
   * Undefined and an empty text hide the pill; the number 0 is still shown.
   */
  children: string | number | undefined;
  /** The server's. */
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** How an order stands, at a glance. */
export const OrderPill = ({ children, color, style }: Props) =>
  children === undefined || children === "" ? null : (
    <Text style={[styles.pill, color ? { backgroundColor: color } : null, style]}>{children}</Text>
  );

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 6,
    overflow: "hidden",
    borderRadius: 14,
    borderBottomEndRadius: 0,
    fontSize: 13,
    fontWeight: "bold",
    color: "$whiteColor",
    backgroundColor: "$groceryBrightGray",
  },
});
