/*
 * Keeps the looks of the account page in one sheet, from the header and the cards to the update
 * banner and the foot, so that its parts share spacing and colours. Values with a dollar sign are
 * names from the theme, which React Native itself wouldn't understand; the sheet therefore has to
 * be made by the theme's StyleSheet and not by the platform's.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Round ends come from a radius of half the height: 4 for the track's 8, 26 for the 52 of
 * `awaited`, 12 for the badge's 24. Change both together. The badge is a circle while its text is
 * at most 12 wide (24 less 6 on either side) and grows into a pill beyond that. `track` hides its
 * overflow, so the bar inside can't stick out of the rounded ends.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$zarnGrey4" },
  content: { gap: 8, paddingBottom: 24 },

  head: { paddingHorizontal: "$edgeSpacing", paddingVertical: 20, gap: 20, backgroundColor: "$whiteColor" },
  greeting: { gap: 12 },
  person: { flexDirection: "row", alignItems: "center", gap: 12 },
  names: { flex: 1 },
  hello: { fontSize: 22, lineHeight: 30, fontWeight: "bold" },
  underHello: { fontSize: 14, lineHeight: 20, color: "$steelColor" },
  edit: { flexDirection: "row", alignItems: "center", gap: 4 },
  editIcon: { width: 16, height: 16 },
  editText: { fontSize: 13, fontWeight: "bold", color: "$blueColor" },

  progress: { gap: 4 },
  progressLine: { flexDirection: "row", alignItems: "center", gap: 8 },
  track: { flex: 1, height: 8, borderRadius: 4, overflow: "hidden", backgroundColor: "$zarnGrey4" },
  filled: { height: 8, borderRadius: 4 },
  percent: { fontSize: 12, fontWeight: "bold" },
  progressTitle: { fontSize: 12, lineHeight: 16, color: "$steelColor" },

  headerRow: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  awaited: { height: 52, borderRadius: 26 },
  separator: { width: 1, height: 32, backgroundColor: "$zarnGrey2" },
  pillAnimation: { width: 20, height: 20 },
  unreached: { flexDirection: "row", alignItems: "center", gap: 12 },
  unreachedText: { flex: 1, fontSize: 14, lineHeight: 20, color: "$steelColor" },
  retry: { minHeight: 44 },
  retryText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },

  card: { paddingHorizontal: "$edgeSpacing", paddingVertical: 12, backgroundColor: "$whiteColor" },
  sectionTitle: { paddingVertical: 8, fontSize: 18, fontWeight: "bold" },
  value: { fontSize: 14, color: "$steelColor" },
  badge: {
    minWidth: 24,
    height: 24,
    paddingHorizontal: 6,
    borderRadius: 12,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$accentColor",
  },
  badgeText: { fontSize: 12, fontWeight: "bold", color: "$whiteColor" },

  update: { flexDirection: "row", alignItems: "center", gap: 12 },
  updateIcon: { width: 32, height: 32 },
  updateTitle: { fontSize: 15, fontWeight: "bold" },
  updateText: { fontSize: 13, lineHeight: 18, color: "$steelColor" },
  updateButton: { minHeight: 44 },
  updateButtonText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },

  end: { alignItems: "center", gap: 12, paddingVertical: 12 },
  signOut: { flexDirection: "row", gap: 8, minHeight: 44 },
  signOutIcon: { width: 20, height: 20 },
  signOutText: { fontSize: 15, fontWeight: "bold" },
  version: { fontSize: 12, color: "$steelColor" },
});
