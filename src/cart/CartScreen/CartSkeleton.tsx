/*
 * Describes, as data for NewLoadingState, the grey blocks shown while the cart loads.
 */
import type { ViewStyle } from "react-native";
import { NewLoadingState, type SkeletonRow } from "../../kit/NewLoadingState";
import { blocks } from "../../kit/NewLoadingState/blocks";
import { ScreenView } from "../../kit/ScreenView";

const sides: ViewStyle = { marginHorizontal: 16 };
/**
 * The first two share a row; the third takes the full width and so wraps onto a row of its own.
 */
const parts: readonly ViewStyle[] = [
  { width: 84, height: 98 },
  { flexGrow: 1, height: 72 },
  { width: "100%", height: 32 },
];
/**
 * One object serves all three lines below, so a change here alters each of them.
 */
const line: SkeletonRow = {
  rowStyle: { flexDirection: "row", flexWrap: "wrap", gap: 12, marginTop: 24, ...sides },
  components: parts.map((componentStyle) => ({ passedProperties: { componentStyle } })),
};

const cart: readonly SkeletonRow[] = [
  blocks(1, { width: 120, height: 26 }, { marginTop: 18, ...sides }),
  blocks(1, { width: 220, height: 18 }, { marginTop: 18, ...sides }),
  line,
  line,
  line,
];

/** Title, address and the first lines of a cart that is on its way. */
export const CartSkeleton = () => (
  <ScreenView offsetHeader="statusbar">
    <NewLoadingState skeletonArray={cart} />
  </ScreenView>
);
