/*
 * Holds the looks of the helpful button and of the messages beside it. The voted entries are laid
 * over the plain ones, so they name only the colours that change.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 6 },
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: "$steelColor",
    borderRadius: 4,
  },
  votedButton: { borderColor: "#4365d7" },
  icon: { width: 12, height: 12 },
  text: { fontSize: 13, color: "$steelColor" },
  votedText: { color: "#4365d7" },
  error: { flexShrink: 1, fontSize: 12, color: "$redColor" },
  success: { flexShrink: 1, fontSize: 12, color: "$grayColor" },
  tick: { fontSize: 12, color: "$greenColor" },
});
