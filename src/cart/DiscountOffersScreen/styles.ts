/*
 * Holds the styles of the coupon sheet. Values such as "$edgeSpacing" or "0.95 * $screenHeight"
 * are theme expressions that React Native doesn't know, so they have to go through the theme's
 * StyleSheet.
 */
import { SafeArea } from "../../device/SafeArea";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The list is capped lower than the sheet to leave room for the title: on a screen 800 high, 640
 * for the list and 760 for the whole.
 */
export const styles = StyleSheet.create({
  sheet: {
    maxHeight: "0.95 * $screenHeight",
    // A function, so that SafeArea is not asked while this object is being built.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 0),
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  title: {
    paddingTop: 20,
    paddingBottom: 12,
    paddingHorizontal: "$edgeSpacing",
    fontSize: 20,
    fontWeight: "bold",
  },
  list: { maxHeight: "0.8 * $screenHeight" },
  content: { paddingHorizontal: "$edgeSpacing", paddingBottom: 20, gap: 12 },
  heading: { marginTop: 4, fontSize: 16, fontWeight: "bold" },
  veil: { ...fill, backgroundColor: "rgba(255, 255, 255, 0.6)" },

  ticket: { flexDirection: "row", alignItems: "center", padding: 14, borderRadius: 10 },
  start: { width: 50, alignItems: "center" },
  amount: { fontSize: 14, fontWeight: "bold", textAlign: "center", color: "$greenColor" },
  cardIcon: { width: 36, height: 36 },
  divider: { alignSelf: "stretch", marginHorizontal: 12, backgroundColor: "$borderColor" },
  details: { flex: 1, gap: 4 },
  header: { fontSize: 14, fontWeight: "bold" },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  body: { flex: 8, fontSize: 12 },
  terms: { minWidth: 0, minHeight: 32 },
  termsText: { fontSize: 12, fontWeight: "bold", textAlign: "center", color: "$blueColor" },
  cashback: { fontSize: 14 },
});
