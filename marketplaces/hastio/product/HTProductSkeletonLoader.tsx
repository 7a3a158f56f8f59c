/*
 * Draws grey blocks where content will be, from a plain description of rows. HTLoadingState turns
 * any such description into views, and HTProductSkeletonLoader gives it the fixed rows of a
 * product card.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { LoadingSkeleton } from "../../../src/kit/LoadingSkeleton";
import { HTSpacing } from "../theme/tokens";

interface SkeletonRow {
  rowStyle?: StyleProp<ViewStyle>;
  /**
   * Each entry's passedProperties are spread onto a LoadingSkeleton as they are.
   */
  components: readonly { passedProperties: { componentStyle: ViewStyle } }[];
}

/** Blocks in the places of what is still loading. */
export const HTLoadingState = ({ skeletonArray }: { skeletonArray: readonly SkeletonRow[] }) => (
  <View style={{ width: "100%" }}>
    {skeletonArray.map(({ rowStyle, components }, row) => (
      <View key={row} style={rowStyle}>
        {components.map(({ passedProperties }, index) => (
          <LoadingSkeleton key={index} {...passedProperties} />
        ))}
      </View>
    ))}
  </View>
);

/**
 * A list of one, since a row takes a list of components.
 */
const block = (width: number, height: number, borderRadius: number) => [
  { passedProperties: { componentStyle: { width, height, borderRadius } } },
];
const line: ViewStyle = { marginBottom: HTSpacing.level8, marginHorizontal: HTSpacing.level4 };
const wide: ViewStyle = { ...line, flexDirection: "row", width: "100%" };

/**
 * The first block has the 126 by 105 of the card's image in the product styles, so change the two
 * together. The bars below it stand for the text.
 */
const rows: readonly SkeletonRow[] = [
  { components: block(126, 105, 10) },
  { rowStyle: line, components: block(60, 15, 6) },
  { rowStyle: wide, components: block(60, 20, 6) },
  { rowStyle: wide, components: block(100, 20, 6) },
];

/** A product card that is still loading. */
export const HTProductSkeletonLoader = () => <HTLoadingState skeletonArray={rows} />;
