/*
 * Holds the styles of the search button in both its forms, and the sizes that the animations share
 * with them.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Also the distance of one rolling step. Window, line and step must agree, or the text would rest
 * between two lines.
 */
export const LINE_HEIGHT = 30;
export const BAR_HEIGHT = 55;
/**
 * Height of the compact button and its width when round. The icon sits in the middle: 1 + 9 + 20 +
 * 9 + 1 = 40.
 */
export const CIRCLE = 40;

export const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    height: 40,
    borderRadius: 4,
    backgroundColor: "$lightBlueColor",
  },
  zarnButton: { borderRadius: 8, backgroundColor: "#EAECF4" },
  entry: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 12 },
  icon: { width: 20, height: 20 },
  text: { flexShrink: 1, fontSize: 14, color: "$steelColor" },
  window: { flex: 1, height: LINE_HEIGHT, marginStart: -4, overflow: "hidden" },
  line: { height: LINE_HEIGHT, lineHeight: LINE_HEIGHT },

  anchor: { height: 0, zIndex: 1 },
  strip: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    height: BAR_HEIGHT,
    backgroundColor: "$whiteColor",
  },
  compact: {
    position: "absolute",
    height: CIRCLE,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: "rgba(140, 145, 156, 0.22)",
  },
  compactEntry: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 9 },
});
