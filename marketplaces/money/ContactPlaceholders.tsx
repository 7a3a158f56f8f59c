/*
 * Draws `count` loading rows, each a circle of `size` beside a bar as high as the circle that
 * takes up the rest of the screen's width.
 */
import { View } from "react-native";
import { ContainerLoadingPlaceholder } from "../../src/kit/ContainerLoadingPlaceholder";
import { MoneyStyleSheet } from "./theme/MoneyStyleSheet";
import MoneyThemeManager from "./theme/MoneyTheme";

/** Where people will stand. */
export function ContactPlaceholders({ count, size }: { count: number; size: number }) {
  const { screenWidth, edgeSpacing } = MoneyThemeManager.metrics;
  // What the edge spacing on both sides, the circle and the row's gap of 12 leave: with a screen
  // of 375, edges of 16 and a size of 40 that is 375 - 32 - 40 - 12 = 291.
  const width = screenWidth() - 2 * edgeSpacing() - size - 12;
  return (
    <View style={styles.rows}>
      {Array.from({ length: count }, (_, index) => (
        <View key={String(index)} style={styles.row}>
          <ContainerLoadingPlaceholder width={size} height={size} styles={{ borderRadius: size / 2 }} />
          <ContainerLoadingPlaceholder width={width} height={size} styles={styles.line} />
        </View>
      ))}
    </View>
  );
}

const styles = MoneyStyleSheet.create({
  rows: { gap: 12, paddingVertical: 8 },
  row: { flexDirection: "row", gap: 12 },
  line: { borderRadius: 8 },
});
