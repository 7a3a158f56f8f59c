/*
 * Holds the looks of the coupon input's container, card, offers and errors. The margins in reason
 * are kept apart from the text in error, because HtmlView takes the first as its style and the
 * second through its stylesheet.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const styles = StyleSheet.create({
  container: { marginTop: 10, marginHorizontal: "$edgeSpacing", gap: 10 },
  card: { borderRadius: 8, backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow(0.08) },
  reason: { marginTop: 8, marginHorizontal: 14 },
  error: { fontSize: 13, color: "$redColor" },

  offers: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 48, paddingHorizontal: 14 },
  underRaffle: { borderTopWidth: 1, borderColor: "$borderColor" },
  offersIcon: { width: 20, height: 20 },
  offersText: { flex: 1, fontSize: 14, ...ThemeManager.styles.semiboldTextStyle(), color: "$accentColor" },
  offersArrow: { width: 12, height: 12 },
});
