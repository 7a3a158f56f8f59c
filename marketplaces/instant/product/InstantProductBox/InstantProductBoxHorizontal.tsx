/*
 * Draws a product as a row: its picture, and beside it name, label, price and the control for the
 * cart. A touchable that fills the row comes first and opens the product; everything after it lies
 * on top. Parts with `pointerEvents` "none" let presses fall through to it, while "box-none" lets
 * a container's children catch them but not the container itself. `useInstantTile` supplies what
 * the presses do and is handed on to `TileControl`.
 */
import { View } from "react-native";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { InstantDiscountTag } from "../InstantDiscountTag";
import { InstantProductLabel } from "../InstantProductLabel";
import { LockedLayer } from "./LockedLayer";
import { TileControl } from "./TileControl";
import { TileBadge, TileName, TilePrice } from "./TileFacts";
import { type InstantTileProps, useInstantTile } from "./useInstantTile";

/** A product in a line of its own, as the search finds it. What can be pressed lies over the line, which can be too. */
export function InstantProductBoxHorizontal(props: InstantTileProps) {
  // `is_buyable` is compared with `false`, so a product that doesn't say is drawn at full
  // strength.
  const { item, navigator } = props;
  // `explainLock` goes to `LockedLayer`, which stands beside the picture's view and not within it:
  // inside a view with `pointerEvents` "none" its link could not be pressed.
  const tile = useInstantTile(props, { isHorizontal: true });
  return (
    <View style={[styles.line, props.style]}>
      <Touchable accessibilityLabel={item.title ?? item.name} onPress={tile.open} style={fill} />
      <View pointerEvents="box-none">
        <View pointerEvents="none" style={[styles.picture, item.is_buyable === false && styles.faded]}>
          <ImageCDN imageKey={item.image_key} resizeMode="contain" style={styles.photo} />
          {item.discountPercent ? (
            <InstantDiscountTag discountPercent={item.discountPercent} style={styles.discount} />
          ) : null}
          <TileBadge item={item} style={styles.badge} />
        </View>
        <LockedLayer lock={item.lockedProductDetails} onPress={tile.explainLock} />
      </View>
      <View pointerEvents="box-none" style={styles.beside}>
        <View pointerEvents="none" style={styles.name}>
          <TileName item={item} />
        </View>
        <InstantProductLabel
          label={item.label}
          navigator={navigator}
          trackingParams={{ sku: item.sku, lc: "catalog" }}
          isPLP
        />
        <View pointerEvents="box-none" style={styles.foot}>
          <TilePrice item={item} navigator={navigator} isHorizontal />
          <TileControl {...props} tile={tile} isHorizontal />
        </View>
      </View>
    </View>
  );
}

/**
 * The automatic margin of `foot` pushes price and control to the bottom when the texts are shorter
 * than the picture. `beside` takes the width that the picture's 96 leaves.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  picture: {
    width: 96,
    height: 120,
    ...ThemeManager.styles.instantItemImageBorderStyle(),
    overflow: "hidden",
  },
  photo: { width: "100%", height: "100%" },
  faded: { opacity: 0.6 },
  discount: { position: "absolute", top: 0, start: 0 },
  badge: { position: "absolute", top: 0, end: 0 },
  beside: { flex: 1, gap: 6 },
  name: { gap: 2 },
  foot: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    gap: 8,
    marginTop: "auto",
  },
});
