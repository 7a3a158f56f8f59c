/*
 * Holds the looks of the chip and its marker. SelectionItem lists chip first and the state styles
 * after it, so that these override its margins, padding and colours.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Returns a function, so the shop is asked when that is called: byShop(8, 15) yields 8 if isZarn()
 * holds, else 15.
 */
const byShop = (main: number, others: number) => () => (Marketplace.isZarn() ? main : others);

/**
 * pictureChip repeats paddingHorizontal because the chip's 14 would outrank a plain padding. A
 * picture chip is thus 60 + 2 × 4 + 2 × 1 = 70 wide.
 */
export const styles = StyleSheet.create({
  chip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: 14,
    marginEnd: byShop(8, 15),
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: byShop(8, 2),
    backgroundColor: "$whiteColor",
  },
  pictureChip: { padding: 4, paddingHorizontal: 4 },
  first: { marginStart: byShop(16, 15) },
  last: { marginEnd: byShop(16, 15) },
  selected: { borderColor: "$accentColor" },
  disabled: { borderColor: "$lightGrayColor", backgroundColor: "$lightGrayColor" },

  picture: { width: 60, height: 80 },
  disabledPicture: { opacity: 0.3 },
  name: { fontSize: 14, color: "$charcoalGreyColor" },
  selectedName: { fontWeight: "600", color: "$accentColor" },
  disabledName: { color: "$grayColor" },

  marker: { width: 14, height: 14 },
  badge: {
    position: "absolute",
    top: 0,
    end: 0,
    padding: 4,
    borderTopEndRadius: 7,
    borderBottomStartRadius: 8,
    backgroundColor: "$whiteColor",
  },
  selectedBadge: { backgroundColor: "$blueColor" },
  subscribedBadge: { padding: 2 },
});
