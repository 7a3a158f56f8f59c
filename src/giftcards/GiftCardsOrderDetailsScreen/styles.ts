/*
 * Holds the styles that the order details screen and its summary share. The StyleSheet is the
 * theme's own, so values may be names with a dollar sign, or a sum with one, as in the bottom
 * padding of the content.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ground } from "../GiftCardVoucher";

/**
 * The loader and the screen take the same ground as the vouchers, so the background stays put when
 * loading ends.
 */
export const styles = StyleSheet.create({
  loader: { flex: 1, backgroundColor: ground },
  screen: { backgroundColor: ground },
  content: { paddingBottom: "$safeAreaBottomSpacing + 24" },

  info: { margin: 16, marginBottom: 8, padding: 16, borderRadius: 12, backgroundColor: "$whiteColor" },
  value: { fontSize: 14, lineHeight: 20 },
  line: { height: 1, marginVertical: 8, backgroundColor: "$borderColor" },
  total: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  payment: { flexDirection: "row", flexShrink: 1, alignItems: "center", gap: 8 },
  brand: { width: 32, height: 20 },
  digits: { fontSize: 14, fontWeight: "600" },

  unfinished: { padding: 16, fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },

  resend: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
  },
  resendTitle: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: "$steelColor" },
  resendButton: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 44 },
  resendIcon: { width: 18, height: 18 },
  resendText: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
