/*
 * Holds the styles that the wallet screen shares with its balance, actions, credits and note.
 * Texts such as "0.6 * $screenHeight" are no React Native values: the app's own `StyleSheet` has
 * to resolve them, so they can't be used in a plain style object.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * An action's base width grows with the text: at a scale of 1.5 it is 80 * 1.5 = 120, so three of
 * them need 360 plus any padding and wrap sooner. The filter button is 20 + 2 * 6 = 32 high, which
 * fits into the chips' minimum of 52, so the row keeps its height when the button comes or goes.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$contentTopOffset", backgroundColor: "$whiteColor" },
  list: { flex: 1 },
  /** Where the page scrolls around it. */
  longList: { height: "0.6 * $screenHeight" },
  slide: { paddingVertical: 0 },

  balance: {
    marginHorizontal: "$edgeSpacing",
    marginTop: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: "$ghostWhiteColor",
  },
  balanceTitle: { fontSize: 14, color: "$steelColor" },
  sum: { fontSize: 28, lineHeight: 38, fontWeight: "bold" },
  logo: { position: "absolute", top: 16, end: 16, width: 56, height: 20 },

  actions: { flexDirection: "row", flexWrap: "wrap", rowGap: 12, paddingVertical: 12 },
  action: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: "80 * $textScale",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 4,
  },
  badge: { width: 50, height: 50, alignItems: "center", justifyContent: "center", borderRadius: 25 },
  actionIcon: { width: 24, height: 24 },
  actionTitle: { textAlign: "center", fontSize: 12, fontWeight: "600" },

  credits: { flex: 1 },
  chips: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    gap: 8,
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
  },
  chip: { minHeight: 32, borderColor: "$zarnGrey3" },
  chipText: { fontWeight: "600", color: "$steelColor" },
  activeChip: { minHeight: 32, borderColor: "$accentColor" },
  activeChipText: { color: "$accentColor" },
  filter: { marginStart: "auto", padding: 6 },
  filterIcon: { width: 20, height: 20 },

  note: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 10,
    paddingBottom: "$safeAreaBottomSpacing",
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
    backgroundColor: "$ghostWhiteColor",
  },
  noteText: { fontSize: 12, lineHeight: 18, color: "$steelColor" },
  noteLink: { fontSize: 12, textDecorationLine: "underline", color: "$accentColor" },
  dismiss: { alignSelf: "flex-end", minHeight: 36, justifyContent: "center" },
  dismissText: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});
