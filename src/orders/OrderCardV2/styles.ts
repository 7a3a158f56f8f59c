/*
 * Gives a card with an outline its look: a header line, a strip of rows with text beside pictures,
 * a status and a share line. Margins and offsets use start and end instead of left and right, so
 * they mirror in right-to-left languages. Values with a dollar sign are names passed to the
 * theme's StyleSheet, not plain React Native values.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Where the semibold style is spread after other keys, as in the promise, it wins over them should
 * both set the same one.
 */
export const styles = StyleSheet.create({
  card: {
    marginHorizontal: "$edgeSpacing",
    marginBottom: 12,
    padding: 14,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  header: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", marginBottom: 10 },
  number: { fontSize: 12, color: "$grayColor" },
  semibold: { ...ThemeManager.styles.semiboldTextStyle() },
  express: { width: 24, height: 24 },
  strip: { gap: 8, marginBottom: 12 },
  row: { flexDirection: "row", gap: 12 },
  texts: { flex: 1, gap: 3 },
  brand: { fontSize: 12, color: "$grayColor" },
  message: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  promise: { flexShrink: 1, fontSize: 15, ...ThemeManager.styles.semiboldTextStyle() },
  arrow: { width: 14, height: 14 },
  status: { marginTop: 2, fontSize: 13 },
  share: { marginTop: 14, fontSize: 13, color: "$grayColor" },
  group: { flexDirection: "row" },
  second: { marginStart: -24 },
  more: {
    position: "absolute",
    end: 4,
    top: 4,
    paddingHorizontal: 6,
    borderRadius: 10,
    fontSize: 12,
    lineHeight: 20,
    backgroundColor: "$whiteColor",
  },
});
