/*
 * Builds a SkeletonRow whose blocks share one style object: a count of 3 gives three, and 0 an
 * empty row.
 */
import type { ViewStyle } from "react-native";
import type { SkeletonRow } from "./NewLoadingState";

/** A row of equal blocks. */
export function blocks(count: number, componentStyle: ViewStyle, rowStyle?: ViewStyle): SkeletonRow {
  return {
    rowStyle: { display: "flex", ...rowStyle },
    components: Array.from({ length: count }, () => ({ passedProperties: { componentStyle } })),
  };
}
