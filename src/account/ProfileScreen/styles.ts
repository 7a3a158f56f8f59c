/*
 * Holds the looks of the profile page and its blocks, some of which depend on the marketplace. The
 * colour of `screen` shows through the gaps of 8 between the blocks and so separates them.
 */
import { byMarketplace } from "../../marketplace/byMarketplace";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$zarnGrey4" },
  content: { gap: 8, paddingBottom: 24 },
  help: { fontSize: 14, fontWeight: "bold" },
  block: {
    padding: "$edgeSpacing",
    // A function, so the marketplace is not asked while this object is being built. By default
    // blocks run from edge to edge; for `money` they stand 15 in from each side, with rounded
    // corners.
    marginHorizontal: () => byMarketplace({ default: 0, money: 15 }),
    borderRadius: () => byMarketplace({ default: 0, money: 12 }),
    backgroundColor: "$whiteColor",
  },
  name: { fontSize: 22, lineHeight: 30, fontWeight: "bold" },
  facts: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6, marginTop: 4 },
  fact: { fontSize: 14, lineHeight: 20 },
  dot: { fontSize: 14, fontWeight: "bold" },
  languageIcon: { width: 15, height: 15 },
  button: { alignSelf: "flex-start", alignItems: "flex-start", minHeight: 44 },
  buttonText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  title: { marginBottom: 12, fontSize: 17, lineHeight: 24, fontWeight: "bold" },
  label: { fontSize: 14, lineHeight: 20 },
  mask: { marginTop: 4, fontSize: 20, fontWeight: "bold" },
  divider: { height: 1, marginVertical: 12, backgroundColor: "$zarnGrey4" },
  phone: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
  },
  number: { fontSize: 16, fontWeight: "bold" },
  description: { marginTop: 16, fontSize: 13, lineHeight: 19, color: "$steelColor" },
  change: { marginTop: 13 },
});
