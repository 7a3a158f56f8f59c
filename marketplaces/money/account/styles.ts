/*
 * Styles the account tab: white rows on Money's background, and white text on the greeting's
 * gradient.
 */
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * Side by side, the two ways in want 165 + 12 + 165 = 342. On anything narrower flexShrink lets
 * both give way alike, instead of running over the edge. The rows have no line beneath them, since
 * the section's gap of 8 sets them apart.
 */
export const styles = MoneyStyleSheet.create({
  page: { backgroundColor: "$moneyBackground" },
  content: { gap: 16, paddingBottom: 24 },

  heading: { gap: 4, paddingHorizontal: "$edgeSpacing", paddingVertical: 24 },
  hello: { fontSize: 22, lineHeight: 32, fontWeight: "bold", color: "$whiteColor" },
  underHello: { fontSize: 14, lineHeight: 20, color: "$whiteColor" },
  waysIn: { flexDirection: "row", justifyContent: "center", gap: 12, marginTop: 16 },
  wayIn: { flexShrink: 1, width: 165, height: 52, borderRadius: 12, backgroundColor: "$whiteColor" },
  wayInText: { fontSize: 15, fontWeight: "bold", letterSpacing: 0.5, color: "$moneyBlue" },

  section: { gap: 8, paddingHorizontal: "$edgeSpacing" },
  sectionTitle: {
    paddingVertical: 4,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: "bold",
    color: "$charcoalGreyColor",
  },
  row: {
    minHeight: 56,
    paddingHorizontal: 12,
    borderBottomWidth: 0,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  value: { fontSize: 14, color: "$moneyTextBlue" },
  flag: { width: 28, height: 20 },

  footer: { flexDirection: "row", justifyContent: "center", gap: 16 },
  link: { minHeight: 44 },
  linkText: { fontSize: 13, color: "$moneyTextBlue" },
});
