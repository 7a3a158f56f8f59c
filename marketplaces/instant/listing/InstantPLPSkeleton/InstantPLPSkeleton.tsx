/*
 * Draws grey shapes in the layout of a listing while its products are awaited. `sidebarVisible`
 * only decides how many cards stand in a row and how wide they are, while `sidebarSkeleton` draws
 * the column of shelves itself. The two are separate, so a side bar that is already on the screen
 * can stay there while the cards beside it are replaced.
 */
import { View } from "react-native";
import { LoadingSkeleton } from "../../../../src/kit/LoadingSkeleton";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  /**
   * Without it the area sets no background of its own.
   */
  bgColor?: string;
  /** The listing has a side bar. */
  sidebarVisible?: boolean;
  /** And that is awaited as well. */
  sidebarSkeleton?: boolean;
}

/**
 * Gives the numbers from 0 up, so `count(3)` is [0, 1, 2]; they serve as keys, which is enough for
 * entries that never change places.
 */
const count = (many: number) => Array.from({ length: many }, (_, index) => index);

/** Where the products of another shelf are about to stand, and perhaps the shelves beside them. */
export function InstantPLPSkeleton({ bgColor, sidebarVisible, sidebarSkeleton }: Props) {
  const { productBoxWidth } = ThemeManager.metrics;
  // Four rows are drawn in either case: 8 cards beside a side bar, 12 without one.
  const perRow = sidebarVisible ? 2 : 3;
  // Also the height of the picture's block, which makes it square.
  const width = productBoxWidth(perRow, sidebarVisible);
  return (
    <View style={[styles.area, bgColor ? { backgroundColor: bgColor } : null]}>
      {sidebarSkeleton ? (
        <View style={styles.sidebar}>
          {count(7).map((entry) => (
            <View key={entry} style={styles.entry}>
              <LoadingSkeleton componentStyle={styles.circle} />
              <LoadingSkeleton componentStyle={styles.name} />
            </View>
          ))}
        </View>
      ) : null}
      <View style={styles.products}>
        {count(4 * perRow).map((product) => (
          <View key={product} style={[styles.card, { width }]}>
            <LoadingSkeleton componentStyle={[styles.block, { height: width }]} />
            <LoadingSkeleton componentStyle={[styles.block, styles.price]} />
            <LoadingSkeleton componentStyle={[styles.block, styles.title]} />
            <LoadingSkeleton componentStyle={[styles.block, styles.size]} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Values that begin with `$` are names from the theme, which React Native's own StyleSheet doesn't
 * know.
 */
const styles = StyleSheet.create({
  area: { flex: 1, flexDirection: "row", overflow: "hidden" },
  sidebar: {
    width: "$instantCategorySidebarWidth",
    gap: 16,
    paddingTop: 12,
    backgroundColor: "$whiteColor",
  },
  entry: { alignItems: "center", gap: 6 },
  circle: { width: 48, height: 48, borderRadius: 24, backgroundColor: "$borderColor" },
  name: { width: 52, height: 8, backgroundColor: "$borderColor" },
  products: { flex: 1, flexDirection: "row", flexWrap: "wrap", gap: 8, padding: 6 },
  card: { gap: 8, padding: 8, borderRadius: 8, backgroundColor: "$whiteColor" },
  block: { backgroundColor: "$borderColor" },
  price: { width: "40%", height: 12 },
  title: { width: "90%", height: 10 },
  size: { width: "30%", height: 8 },
});
