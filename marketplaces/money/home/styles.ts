/*
 * Holds the styles of the wallet's page and its parts in one sheet. Texts with a $ name values of
 * the theme or calculate with them, so sizes can follow the screen's width, the edge spacing and
 * the scale of the text.
 */
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * With a screen 375 wide and an edge spacing of 16, a banner is 375 - 32 = 343 wide and 93.75 - 8
 * = 85.75 high, which is a quarter of its width. Change both formulas together to keep that shape.
 * The negative margin of `banners` cancels the padding of `page`. `addFrame` is 40 high with a
 * padding of 1, which leaves 38 for `add`, hence the radii 20 and 19. The minimum width of
 * `action` grows with the text, so large letters make the buttons wrap.
 */
export const styles = MoneyStyleSheet.create({
  page: { gap: 16, paddingHorizontal: "$edgeSpacing", paddingBottom: 32 },
  failure: { flex: 1, justifyContent: "center" },

  bannerPlaceholder: { borderRadius: 12 },
  /** From edge to edge, so that they leave the screen when they take turns. */
  banners: { marginHorizontal: "0 - $edgeSpacing" },
  slide: { width: "$screenWidth", alignItems: "center" },
  banner: { width: "$screenWidth - 2 * $edgeSpacing", height: "0.25 * $screenWidth - 0.5 * $edgeSpacing" },

  card: {
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: "$whiteColor",
  },
  titleRow: { alignSelf: "flex-start", flexDirection: "row", alignItems: "center", gap: 4, minHeight: 32 },
  cardTitle: { fontSize: 14, lineHeight: 20, color: "$moneyPlaceholder" },
  info: { width: 18, height: 18 },
  /** A large amount on a small phone has a line of its own. */
  amountRow: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    minHeight: 52,
  },
  figure: { fontSize: 28, lineHeight: 40, fontWeight: "bold", color: "$charcoalGreyColor" },
  currency: { fontSize: 16 },
  faded: { color: "$zarnGrey2" },
  addFrame: { height: 40, padding: 1, borderRadius: 20 },
  add: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 19,
    backgroundColor: "$whiteColor",
  },
  plus: { width: 16, height: 16 },
  addText: { fontSize: 12, fontWeight: "bold", color: "$moneyTextBlue" },
  total: { marginTop: 4, fontSize: 13, lineHeight: 20, color: "$moneyPlaceholder" },
  totalFigure: { fontWeight: "600", color: "$charcoalGreyColor" },

  actions: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  action: { flex: 1, minWidth: "120 * $textScale" },
  actionIcon: { width: 20, height: 20, tintColor: "$whiteColor" },
  actionText: { fontSize: 13 },

  heading: { marginBottom: 8, fontSize: 16, lineHeight: 24, fontWeight: "bold", color: "$charcoalGreyColor" },
  line: { height: 1, backgroundColor: "$borderColor" },
  chevron: { width: 18, height: 18 },
  centred: { alignItems: "center", gap: 12, paddingVertical: 20 },
  emptyPicture: { width: 96, height: 96 },
  emptyTitle: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
  emptyText: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$moneyPlaceholder" },
});
