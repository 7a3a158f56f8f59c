/*
 * Styles of the store screen and of the cards in its grid.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Two cards fill a row: on a width of 400 with edges of 16 each takes 180, and 8 of the 368 remain
 * between them, like the margin below.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$gameCardsCreamColor" },
  loader: { paddingVertical: 60 },
  cards: { paddingTop: 12, paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 12" },
  row: { justifyContent: "space-between" },
  card: {
    width: "0.49 * $screenWidth - $edgeSpacing",
    alignItems: "center",
    gap: 4,
    marginBottom: "0.02 * $screenWidth",
    padding: 12,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  /** Narrow phones have less room. */
  picture: { width: 147, maxWidth: "100%", aspectRatio: 147 / 150 },
  name: { textAlign: "center", fontSize: 14, lineHeight: 20 },
  price: { fontSize: 15, lineHeight: 22, fontWeight: "bold" },
});
