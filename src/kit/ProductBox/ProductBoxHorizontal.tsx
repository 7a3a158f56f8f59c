/*
 * Lays out one catalogue hit as a row, with the picture at the start and the facts in a column
 * beside it. A press on the row hands the whole props object to openHit, which does the tracking
 * and the navigation. The cart button gets the same props but stands outside the pressable row,
 * laid over its bottom corner, so its presses do not go through the row's handler. The price is
 * drawn by HitPrice from the vertical tile, so a change there shows here too.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ProductFlag } from "../ProductFlag";
import { Text } from "../Text";
import { About, Touchable } from "../Touchable";
import { HitBadge } from "./HitBadge";
import { HitAddToCart } from "./HitButtons";
import { openHit } from "./openHit";
import type { ProductTileProps } from "./ProductBoxProps";
import { HitPrice } from "./ProductBoxVertical";
import { Rating, TilePicture } from "./parts";
import { QuickerWay } from "./QuickerWay";

/** The main tile as a row, for lists that compare products line by line. */
export function ProductBoxHorizontal(props: ProductTileProps) {
  // The list's imageSizeStyle replaces styles.picture as a whole and is not merged with it, so it
  // has to bring both width and height.
  const { item, style, imageSizeStyle } = props;
  return (
    <View style={[styles.box, style]}>
      <Touchable
        accessibilityLabel={undefined}
        onPress={() => void openHit(props)}
        activeOpacity={0.8}
        style={styles.row}
      >
        <TilePicture item={item} size={imageSizeStyle ?? styles.picture}>
          <HitBadge item={item} />
        </TilePicture>
        <View style={styles.details}>
          {item.brand ? <Text style={styles.brand}>{item.brand}</Text> : null}
          <Text style={styles.name} numberOfLines={3}>
            {item.name}
          </Text>
          <Rating rating={item.product_rating} />
          <HitPrice item={item} />
          <ProductFlag flags={item.flags} style={styles.flag} />
          {item.estimated_delivery_date ? (
            <Text style={styles.delivery}>
              {I18n.t("product_delivery_by", { date: item.estimated_delivery_date })}
            </Text>
          ) : null}
          <QuickerWay item={item} isListView style={styles.quicker} />
        </View>
      </Touchable>
      <View style={styles.add} pointerEvents="box-none">
        <About value={props.item.name}>
          <HitAddToCart {...props} />
        </About>
      </View>
    </View>
  );
}

/**
 * The add block is absolute and takes no room in the layout. The end margin of 52 on quicker keeps
 * that label out from under the button; change the two together.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 12 },
  row: { flexDirection: "row" },
  picture: { width: "$productBoxHorizontalImageWidth", height: "$productBoxHorizontalImageHeight" },
  details: { flex: 1, marginStart: 12, paddingEnd: 4 },
  brand: { fontSize: 12, color: "$steelColor" },
  name: { marginTop: 2, marginBottom: 4, fontSize: 14, lineHeight: 19 },
  flag: { marginTop: 6 },
  delivery: { marginTop: 2, fontSize: 12, color: "$steelColor" },
  quicker: { marginTop: 6, marginStart: 0, marginEnd: 52 },
  add: { position: "absolute", bottom: 12, end: 0 },
});
