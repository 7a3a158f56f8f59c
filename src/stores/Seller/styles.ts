/*
 * Styles shared by Seller, SellerScore and SellerFigure, from the seller's row down to the note.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Figures stand two to a row: each starts from 45% and grows into what is left. The basis is below
 * half to leave room for the gap of 8. At a width of 300 two take 135 + 8 + 135 = 278 and fit,
 * while two halves would need 308 and wrap.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  logo: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1 },
  soldBy: { fontSize: 14, color: "$steelColor" },
  name: { fontSize: 14, fontWeight: "bold", color: "$charcoalGreyColor" },
  arrow: { width: 16, height: 16 },

  score: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 4, marginTop: 2 },
  rating: { fontSize: 14, fontWeight: "bold" },
  star: { width: 12, height: 12, marginEnd: 4 },
  scoreText: { fontSize: 12, color: "$steelColor" },

  figures: { flexDirection: "row", flexWrap: "wrap", gap: 8, marginTop: 12 },
  figure: {
    flexGrow: 1,
    flexBasis: "45%",
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
  },
  aloneFigure: { flexBasis: "100%" },
  figureIcon: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$lightBlueColor",
  },
  figurePicture: { width: 20, height: 20 },
  figureTitle: { fontSize: 12, lineHeight: 16, color: "$charcoalGreyColor" },
  bold: { fontWeight: "bold" },
  besides: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 4 },

  note: { marginTop: 12, fontSize: 12, lineHeight: 18, color: "$steelColor" },
});
