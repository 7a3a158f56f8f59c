/*
 * Draws grey placeholder blocks in the layout of a shop page while there is nothing else to show.
 */
import type { ViewStyle } from "react-native";
import { NewLoadingState } from "../NewLoadingState";
import { blocks } from "../NewLoadingState/blocks";

const row = (marginTop: number): ViewStyle => ({
  flexDirection: "row",
  justifyContent: "space-between",
  marginTop,
  marginHorizontal: 12,
});
/**
 * Two widths of 48.5% fill 97% of the row; `space-between` leaves the other 3% as the gap.
 */
const products = blocks(2, { width: "48.5%", height: 216, borderRadius: 12 }, row(20));

/**
 * A radius of 34 is half of 68, which makes those blocks circles.
 */
const firstPage = [
  blocks(1, { height: 44 }, { marginTop: 16, marginHorizontal: 12 }),
  blocks(1, { height: 168, borderRadius: 12 }, { marginTop: 16, marginHorizontal: 12 }),
  blocks(4, { width: 68, height: 68, borderRadius: 34 }, row(20)),
  products,
  products,
];

/** The main shop's first page: search, banner, round categories, products. */
export const SplashScreenSkeletonLoader = () => <NewLoadingState skeletonArray={firstPage} />;
