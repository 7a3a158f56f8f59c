/*
 * Draws a status as a small filled label, or nothing at all where the status is missing or empty.
 */
import type { TextStyle } from "react-native";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props {
  status?: string;
  /**
   * Replaces the default background when given. The caller's style is applied last and can
   * override both.
   */
  statusColor?: string;
  style?: TextStyle;
}

/** Where an order or a return stands, in the server's words and colour. */
export const StatusLabel = ({ status, statusColor, style }: Props) =>
  status ? (
    <Text style={[styles.label, statusColor ? { backgroundColor: statusColor } : null, style]}>{status}</Text>
  ) : null;

const styles = StyleSheet.create({
  label: {
    overflow: "hidden",
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    fontSize: 12,
    fontWeight: "bold",
    color: "$whiteColor",
    backgroundColor: "$instantGrayColor",
  },
});
