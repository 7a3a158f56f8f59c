/*
 * Draws placeholders in the shape of a restaurant page: a picture, a few lines, and three rows
 * with text beside a square picture. It takes no props, and its top block asks `getPictureHeight`
 * for the height the real pictures will have.
 */
import { View } from "react-native";
import { LoadingSkeleton } from "../../../../src/kit/LoadingSkeleton";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { getPictureHeight } from "./RestaurantPictures";

/** The outline of a restaurant that is on its way. */
export function RestaurantSkeleton() {
  // `aria-hidden` keeps the empty shapes from screen readers.
  return (
    <View aria-hidden style={styles.page}>
      <LoadingSkeleton componentStyle={{ height: getPictureHeight(), borderRadius: 0 }} />
      <View style={styles.content}>
        <LoadingSkeleton componentStyle={styles.title} />
        <LoadingSkeleton componentStyle={styles.line} />
        <LoadingSkeleton componentStyle={styles.wide} />
        {[0, 1, 2].map((row) => (
          <View key={row} style={styles.row}>
            <View style={styles.texts}>
              <LoadingSkeleton componentStyle={styles.name} />
              <LoadingSkeleton componentStyle={styles.line} />
            </View>
            <LoadingSkeleton componentStyle={styles.picture} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The page doesn't scroll, so `overflow` cuts off rows that a low screen has no room for. A row's
 * margin adds to the gap of `content`: 12 + 16 leaves 28 above each.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden", backgroundColor: "$whiteColor" },
  content: { padding: "$edgeSpacing", gap: 12 },
  title: { width: "65%", height: 28 },
  line: { width: "45%", height: 16 },
  wide: { width: "100%", height: 52 },
  row: { flexDirection: "row", marginTop: 16 },
  texts: { flex: 1, gap: 10 },
  name: { width: "70%", height: 18 },
  picture: { width: 136, height: 136, borderRadius: 16 },
});
