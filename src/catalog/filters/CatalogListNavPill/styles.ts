/*
 * Styles a row of filter pills: a base look, overrides to lay over it for a pill's place or state,
 * and the small parts inside.
 */
import { byMarketplace } from "../../../marketplace/byMarketplace";
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * The sheet is given this function and not its result, so StyleSheet decides when the marketplace
 * is asked. A food pill comes to 40, an instant one to 32.
 */
const height = () => byMarketplace({ default: 30, food: 40, instant: 32 });

/**
 * Order matters where these are combined: sticky, for one, changes height, marginEnd and
 * borderRadius, so it must come after pill.
 */
export const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    height,
    marginEnd: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: "$navPillsBorderRadius",
    backgroundColor: "$whiteColor",
  },
  first: { marginStart: "$edgeSpacing" },
  last: { marginEnd: "$edgeSpacing" },
  selected: { borderColor: "$accentColor", backgroundColor: "$softBrandColor" },
  sticky: { height: 40, maxWidth: 120, marginEnd: 0, borderRadius: 8 },
  name: { flexShrink: 1, fontSize: 13, lineHeight: 18 },
  selectedName: { fontWeight: "600", color: "$accentColor" },
  chevron: { width: 10, height: 10, marginStart: 6 },
  cross: { width: 12, height: 12, marginStart: 6, tintColor: "$accentColor" },
  loader: { width: 14, marginStart: 6 },
  badge: {
    width: 20,
    height: 20,
    marginStart: 6,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "$accentColor",
  },
  count: { fontSize: 11, lineHeight: 14, fontWeight: "bold", color: "$whiteColor" },
});
