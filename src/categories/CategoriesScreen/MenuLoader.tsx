/*
 * Draws grey placeholders in the same two columns as the menu, using the styles and the tile
 * measures of the real grids, so that little moves when the content arrives.
 */
import { View } from "react-native";
import { LoadingSkeleton } from "../../kit/LoadingSkeleton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { tileLayout } from "./blocks/tileLayout";
import { styles } from "./styles";

const places = (count: number) => Array.from({ length: count }, (_, index) => index);

/** The outline of the menu until it is there. */
export function MenuLoader() {
  // With 260 available and gaps of 10, a tile is (260 - 20) / 3 = 80 wide; positions 0 and 1 get a
  // gap, position 2 none.
  const { width, spacing } = tileLayout("3-column");
  return (
    <View style={styles.loader}>
      <View style={styles.progress}>
        <ProgressLoader offsetHeader="none" />
      </View>
      <View style={styles.menu}>
        <View style={[styles.side, styles.sideOutline]}>
          {places(9).map((place) => (
            <LoadingSkeleton key={place} componentStyle={styles.mainOutline} />
          ))}
        </View>
        <View style={[styles.content, styles.tiles, styles.loader]}>
          {places(12).map((place) => (
            <LoadingSkeleton
              key={place}
              componentStyle={{ width, height: width, marginBottom: 44, marginEnd: spacing(place) }}
            />
          ))}
        </View>
      </View>
    </View>
  );
}
