/*
 * Holds the styles that the contacts screen and its invitation to share both use. Strings with a
 * dollar sign are theme values that MoneyStyleSheet has to resolve, so they won't work in a plain
 * style object.
 */
import { fill } from "../../../src/theme/fill";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * overSearch has to cover the whole search field, since it catches the taps meant for it; it
 * relies on its parent wrapping nothing but that field.
 */
export const styles = MoneyStyleSheet.create({
  content: { flex: 1, gap: 8, paddingHorizontal: "$edgeSpacing" },
  search: { backgroundColor: "$whiteColor" },
  overSearch: fill,
  other: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  otherIcon: { width: 18, height: 18 },
  otherText: { flex: 1, fontSize: 15, fontWeight: "600", color: "$moneyTextBlue" },
  message: { fontSize: 14, lineHeight: 20, color: "#D62F2F" },
  list: { paddingBottom: "$safeAreaBottomSpacing + 24" },
  section: { paddingTop: 12, paddingBottom: 4, fontSize: 14, fontWeight: "bold", color: "$steelColor" },
  contact: { borderBottomWidth: 1, borderBottomColor: "$zarnGrey3" },

  invite: { alignItems: "center", gap: 12, paddingVertical: 24, paddingHorizontal: 12 },
  picture: { width: 110, height: 110 },
  inviteTitle: {
    fontSize: 18,
    lineHeight: 26,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
  inviteText: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$steelColor" },
});
