/*
 * Draws a fixed grid of grey tiles in the product box sizes, each a picture with three lines under
 * it, to fill the place of the rows while another shelf loads.
 */
import { View } from "react-native";
import { LoadingSkeleton } from "../../../../src/kit/LoadingSkeleton";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/**
 * Made once on loading the module. The tiles never change order, so their numbers can serve as
 * keys.
 */
const tiles = Array.from({ length: 12 }, (_, index) => index);

/** Where the tiles of another shelf are about to stand. */
export const ListSkeleton = ({ offsetTop }: { offsetTop?: number }) => (
  <View style={[styles.tiles, { paddingTop: offsetTop }]}>
    {tiles.map((tile) => (
      <View key={tile} style={styles.tile}>
        <LoadingSkeleton componentStyle={styles.picture} />
        <LoadingSkeleton componentStyle={[styles.line, styles.half]} />
        <LoadingSkeleton componentStyle={[styles.line, styles.third]} />
        <LoadingSkeleton componentStyle={[styles.line, styles.most]} />
      </View>
    ))}
  </View>
);

/**
 * The line widths follow the picture: for one 150 wide they are 75, 50 and 100. `half` comes after
 * `line` in the style list, so its top margin of 10 replaces the 5.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap" },
  tile: { marginStart: "$productBoxMargin" },
  picture: {
    width: "$productBoxImageWidth",
    height: "$productBoxImageHeight",
    marginTop: "$productBoxMargin",
  },
  line: { height: 10, marginTop: 5 },
  half: { width: "0.5 * $productBoxImageWidth", marginTop: 10 },
  third: { width: "$productBoxImageWidth / 3" },
  most: { width: "$productBoxImageWidth / 1.5" },
});
