/*
 * Styles shared by the checkout screen and its order summary, with one ground colour behind the
 * loader, the page and the summary's card.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ground } from "../GiftCardVoucher";

/**
 * The picture is 239 by 147, the size of the large preview in GiftCardsFormThemeSelector; change
 * both to keep them alike.
 */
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
});
