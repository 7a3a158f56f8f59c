/*
 * Draws a product as a card: picture on top, price and name beneath, and over the picture the
 * lock, the marks and the control for the cart. As in the row layout, a touchable fills the card
 * behind everything and opens the product, and only the parts that have a press of their own catch
 * one. `useInstantTile` holds the stepper, which both the control and the glow around the card
 * follow. In carousels the pictures are small, so some marks give way to others.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { widthInRow } from "../../../../src/kit/ProductBox/parts";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { InstantDiscountTag } from "../InstantDiscountTag";
import { InstantProductLabel } from "../InstantProductLabel";
import { AddedHighlight } from "./AddedHighlight";
import { LockedLayer } from "./LockedLayer";
import { TileControl } from "./TileControl";
import { TileBadge, TileName, TilePrice } from "./TileFacts";
import { type InstantTileProps, useInstantTile } from "./useInstantTile";

/** The tile of grids and carousels: what stands on its picture puts the product into the cart. */
export function InstantProductBoxVertical(props: InstantTileProps) {
  // `numPerRow` counts as narrow from 3 upwards; 2, or no number at all, keeps the normal price.
  const { item, navigator, isCarousel = false } = props;
  const tile = useInstantTile(props);
  // The glow shows while `count` is ahead of `quantity`, for example 3 against 2. Equal numbers
  // end it, and a lower count, as when one is taken out, never starts it.
  const { stepper } = tile;
  // Used twice, for the picture and for the layer over it. The two must keep one size, or the
  // control would no longer sit at the picture's lower edge.
  const pictureSize = (props.imageSizeStyle ?? styles.ratio) as StyleProp<ViewStyle>;
  return (
    <View style={[styles.card, widthInRow(props), props.style]}>
      <Touchable accessibilityLabel={item.title ?? item.name} onPress={tile.open} style={fill} />
      <View
        pointerEvents="none"
        style={[styles.picture, pictureSize, item.is_buyable === false && styles.faded]}
      >
        <ImageCDN imageKey={item.image_key} resizeMode="contain" style={styles.photo} />
      </View>
      <View pointerEvents="box-none" style={styles.facts}>
        <TilePrice
          item={item}
          navigator={navigator}
          isStacked={isCarousel}
          isNarrow={props.numPerRow !== undefined && props.numPerRow > 2}
        />
        <View pointerEvents="none">
          <TileName item={item} />
        </View>
      </View>
      <View pointerEvents="box-none" style={[styles.over, pictureSize]}>
        <LockedLayer isSmall={isCarousel} lock={item.lockedProductDetails} onPress={tile.explainLock} />
        <TileMarks item={item} navigator={navigator} isCarousel={isCarousel} />
        <TileControl {...props} tile={tile} />
      </View>
      {stepper.count > stepper.quantity ? <AddedHighlight /> : null}
    </View>
  );
}

/**
 * All three must be passed; the default for `isCarousel` has been applied by the caller.
 */
type MarksProps = Required<Pick<InstantTileProps, "item" | "navigator" | "isCarousel">>;

/** What stands at the top of the picture: a label at its start, discount and badge at its end. */
function TileMarks({ item, navigator, isCarousel }: MarksProps) {
  // A locked product in a carousel gets an empty view rather than none. The layer spreads its
  // children from top to bottom, and without a first child the control would move up to the top.
  const isLocked = item.lockedProductDetails?.isLocked === true;
  // Turned into a number once, for the tag and for the choice of badge alike. With 20 percent, a
  // carousel shows the tag alone and a grid shows tag and badge; a locked product in a grid keeps
  // the tag but loses the badge.
  const discount = amountOf(item.discountPercent);
  // The small pictures of carousels have room for why a product is locked, and nothing beside it.
  if (isCarousel && isLocked) return <View pointerEvents="none" style={styles.marks} />;
  // Nor is there room for both at the end.
  const hasBadge = !isLocked && !(isCarousel && discount);
  return (
    <View pointerEvents="box-none" style={styles.marks}>
      <View pointerEvents="box-none" style={styles.label}>
        <InstantProductLabel
          label={item.label}
          navigator={navigator}
          trackingParams={{ sku: item.sku, lc: "catalog" }}
          isCarousel
          isPLP
        />
      </View>
      <View pointerEvents="none" style={styles.corner}>
        {discount ? <InstantDiscountTag discountPercent={discount} /> : null}
        {hasBadge ? <TileBadge item={item} /> : null}
      </View>
    </View>
  );
}

/**
 * `over` puts the marks at its top and the control at its bottom. The lock comes before both in
 * the layer, so they are painted above its dark shade.
 */
const styles = StyleSheet.create({
  card: { width: "$productBoxWidth", borderRadius: 8, backgroundColor: "$whiteColor" },
  picture: { ...ThemeManager.styles.instantItemImageBorderStyle(), overflow: "hidden" },
  ratio: { width: "100%", aspectRatio: "1 / $productBoxImageAspectRatio" },
  photo: { width: "100%", height: "100%" },
  faded: { opacity: 0.6 },
  facts: { gap: 2, padding: 4, paddingBottom: 8 },
  over: { position: "absolute", top: 0, start: 0, justifyContent: "space-between" },
  // What doesn't fit beside a label stands beneath it, at the side that the stepper leaves free.
  marks: {
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-start",
    justifyContent: "space-between",
    gap: 2,
  },
  label: { flexShrink: 1 },
  corner: { alignItems: "flex-end" },
});
