/*
 * Draws a label at the start of a row and its value at the end, wrapping a plain string or number
 * in a styled Text.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";

/**
 * Other children are placed as they are and bring their own look. Text pieced together in JSX from
 * several parts arrives as an array and is not wrapped, so pass one string.
 */
interface Props {
  label: string;
  /** A text, or what shows the value in its own way. */
  children: ReactNode;
  isBold?: boolean;
}

/** What an order has, and how much of it. */
export const InfoRow = ({ label, children, isBold }: Props) => (
  <View style={styles.row}>
    <Text allowFontScaling style={[styles.label, isBold && styles.bold]}>
      {label}
    </Text>
    {typeof children === "string" || typeof children === "number" ? (
      <Text allowFontScaling style={[styles.value, isBold && styles.bold]}>
        {children}
      </Text>
    ) : (
      children
    )}
  </View>
);

/**
 * Both texts may shrink, so a long one wraps instead of pushing the other out, and minHeight lets
 * the row grow with it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 30,
  },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: "$steelColor" },
  value: { flexShrink: 1, textAlign: "right", fontSize: 14, lineHeight: 20 },
  bold: { fontWeight: "bold", color: "$charcoalGreyColor" },
});
