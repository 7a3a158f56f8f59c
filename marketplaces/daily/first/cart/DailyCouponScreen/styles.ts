/*
 * Styles the coupon sheet. The valid and invalid entries are laid over the field's style, so they
 * hold only what differs and must come after it in the array.
 */
import { StyleSheet } from "../../../../../src/theme/StyleSheet";

/**
 * The clear button is 44 wide around an icon of 16, and its margin of -10 reaches into the field's
 * padding of 12, leaving 2 at the edge. The input's minWidth of 0 lets it shrink beside the icons.
 */
export const styles = StyleSheet.create({
  sheet: {
    gap: 12,
    paddingTop: 14,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: "bold" },
  back: { fontWeight: "bold", color: "$accentColor" },
  field: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  valid: { backgroundColor: "$lightGreenColor" },
  invalid: { borderColor: "$redColor" },
  validIcon: { width: 16, height: 16, marginEnd: 8 },
  input: { flex: 1, minWidth: 0, minHeight: 48, fontSize: 15 },
  clear: { minWidth: 44, minHeight: 44, marginEnd: -10 },
  clearIcon: { width: 16, height: 16 },
  error: { fontSize: 13, lineHeight: 18, color: "$redColor" },
  link: { fontWeight: "bold", color: "$redColor", textDecorationLine: "underline" },
  savings: { gap: 4 },
  text: { fontSize: 14, lineHeight: 20 },
  saved: { fontSize: 14, fontWeight: "bold" },
});
