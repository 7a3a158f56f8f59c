/*
 * Draws placeholder rows while content loads: nested maps turn each SkeletonRow into a View, and
 * each of its components into a LoadingSkeleton that takes passedProperties as its props.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { LoadingSkeleton } from "../LoadingSkeleton";

export interface SkeletonRow {
  rowStyle?: StyleProp<ViewStyle>;
  components: readonly { passedProperties: { componentStyle: StyleProp<ViewStyle> } }[];
}

/** A skeleton, described row by row. */
export function NewLoadingState({ skeletonArray }: { skeletonArray: readonly SkeletonRow[] }) {
  // The wrapper is one accessible element, so a screen reader meets a single progress bar and not
  // every block.
  return (
    <View
      style={{ width: "100%", overflow: "hidden" }}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={I18n.t("loading")}
    >
      {skeletonArray.map(({ rowStyle, components }, row) => (
        <View key={row} style={rowStyle}>
          {components.map(({ passedProperties }, index) => (
            <LoadingSkeleton key={index} {...passedProperties} />
          ))}
        </View>
      ))}
    </View>
  );
}
