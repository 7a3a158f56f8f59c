import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import type { GameCardBrand } from "../GameCardData";

interface Props {
  brand: Pick<GameCardBrand, "name" | "imageUrl">;
  /** Its place in the grid: the outer columns stand at the edges. */
  index: number;
  onPress: () => void;
}

const sides = ["flex-start", "center", "flex-end"] as const;

/** One of three brands in a row. */
export const BrandTile = ({ brand, index, onPress }: Props) => (
  <Touchable
    accessibilityLabel={brand.name}
    activeOpacity={0.4}
    onPress={onPress}
    style={[styles.cell, { alignItems: sides[index % 3] }]}
  >
    <Image source={brand.imageUrl} resizeMode="contain" style={styles.picture} />
  </Touchable>
);

const styles = StyleSheet.create({
  cell: { width: "($screenWidth - 2 * $edgeSpacing) / 3", marginBottom: 25 },
  /** Narrow phones have less room. */
  picture: { width: 108, maxWidth: "94%", aspectRatio: 108 / 124 },
});
