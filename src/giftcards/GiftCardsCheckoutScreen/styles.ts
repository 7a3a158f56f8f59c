import { StyleSheet } from "../../theme/StyleSheet";
import { ground } from "../GiftCardVoucher";

export const styles = StyleSheet.create({
  loader: { flex: 1, backgroundColor: ground },
  screen: { backgroundColor: ground },
  content: { paddingVertical: 12 },

  design: { alignItems: "center", paddingTop: 28, paddingBottom: 16 },
  picture: { width: 239, height: 147, borderRadius: 10 },
  /** Lies under the card like that of a lamp above it. */
  shadow: {
    width: 190,
    height: 4,
    marginTop: 10,
    borderRadius: 2,
    boxShadow: "0 0 12px 3px rgba(27, 36, 64, 0.18)",
  },
  info: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 20 },
  value: { fontSize: 14, lineHeight: 20 },
  line: { height: 1, marginVertical: 8, backgroundColor: "$borderColor" },
  total: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },

  footer: {
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: "$safeAreaBottomSpacing + 15",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: "$whiteColor",
    boxShadow: "0 -2px 12px rgba(0, 0, 0, 0.12)",
  },
  payment: { flexDirection: "row", alignItems: "center", gap: 12 },
  card: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  payWith: { fontSize: 14, color: "$steelColor" },
  arrow: { width: 14, height: 14 },
  add: { alignSelf: "flex-start", minHeight: 44, justifyContent: "center" },
  addText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
