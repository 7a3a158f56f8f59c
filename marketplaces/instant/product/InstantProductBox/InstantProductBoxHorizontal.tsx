import { View } from "react-native";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { InstantDiscountTag } from "../InstantDiscountTag";
import { InstantProductLabel } from "../InstantProductLabel";
import { LockedLayer } from "./LockedLayer";
import { TileControl } from "./TileControl";
import { TileName, TilePrice } from "./TileFacts";
import { type InstantTileProps, useInstantTile } from "./useInstantTile";

/** A product in a line of its own, as the search finds it. */
export function InstantProductBoxHorizontal(props: InstantTileProps) {
  const { item, navigator } = props;
  const tile = useInstantTile(props, { isHorizontal: true });
  return (
    <View style={[styles.line, props.style]}>
      <Touchable accessibilityLabel={undefined} onPress={tile.open} activeOpacity={0.8} style={styles.tile}>
        <View style={[styles.picture, item.is_buyable === false && styles.faded]}>
          <ImageCDN imageKey={item.image_key} resizeMode="contain" style={styles.photo} />
          {item.discountPercent ? (
            <InstantDiscountTag discountPercent={item.discountPercent} style={styles.discount} />
          ) : null}
        </View>
        <View style={styles.words}>
          <TileName item={item} />
        </View>
      </Touchable>
      <View pointerEvents="box-none" style={styles.over}>
        <LockedLayer lock={item.lockedProductDetails} onPress={tile.explainLock} />
      </View>
      <View pointerEvents="box-none" style={styles.beside}>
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

const PICTURE = { width: 96, height: 120 };

const styles = StyleSheet.create({
  line: {
    paddingVertical: 12,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  tile: { flexDirection: "row", gap: 12 },
  picture: { ...PICTURE, ...ThemeManager.styles.instantItemImageBorderStyle(), overflow: "hidden" },
  photo: { width: "100%", height: "100%" },
  faded: { opacity: 0.6 },
  discount: { position: "absolute", top: 0, start: 0 },
  words: { flex: 1, gap: 2, paddingBottom: 72 },
  over: { ...PICTURE, position: "absolute", top: 12, start: "$edgeSpacing" },
  beside: {
    position: "absolute",
    bottom: 12,
    start: () => 16 + PICTURE.width + 12,
    end: "$edgeSpacing",
    gap: 6,
  },
  foot: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between", gap: 8 },
});
