/*
 * Draws a product as an upright tile or as a row, both built from the same small pieces. Picture,
 * marks, facts and the strip about instant delivery lie inside one touchable that opens the
 * product. The badges and the subscription tag are its siblings, so that a press on them is not a
 * press on the tile. The whole set of tile props is handed down to these two, because they need
 * the navigator as well as the item.
 */
import { useSyncExternalStore } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { isValidDealTimer } from "../../utils/isValidDealTimer";
import { present } from "../../utils/present";
import { DailyDealTimer } from "../DailyDealTimer";
import { DailyEstimatedDeliveryTag } from "../DailyEstimatedDeliveryTag";
import { DailyProductBoxBadges } from "../DailyProductBoxBadges";
import { Image } from "../Image";
import { PriceDiscounted } from "../Price";
import { ProductFlag } from "../ProductFlag";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import type { CatalogHit } from "./CatalogHit";
import { lateBox } from "./lateBox";
import { openHit } from "./openHit";
import type { ProductTileProps } from "./ProductBoxProps";
import { Badge, TilePicture, widthInRow } from "./parts";

/**
 * The two tiles share their facts and differ in type sizes, which is why the text styles are
 * passed in and the rest is fixed.
 */
interface FactsProps {
  item: CatalogHit;
  nameStyle: StyleProp<TextStyle>;
  salePriceStyle: StyleProp<TextStyle>;
  priceStyle: StyleProp<TextStyle>;
}

/**
 * The item count and the delivery estimate fall back with ||, so an empty text gives way to the
 * next field just as a missing one does. The price is tested against undefined instead, so a price
 * of 0 still reaches the price line.
 */
const Facts = ({ item, nameStyle, salePriceStyle, priceStyle }: FactsProps) => (
  <View style={styles.facts}>
    <Text style={nameStyle} numberOfLines={2}>
      {item.name}
    </Text>
    <Text style={styles.quiet}>{item.plp_specifications?.["Item Count"] || item.size_info}</Text>
    {item.price === undefined ? null : (
      <PriceDiscounted
        price={item.price}
        salePrice={item.sale_price}
        salePriceStyle={salePriceStyle}
        priceStyle={priceStyle}
        discountStyle={styles.discount}
        hideCurrency
        hideOffText
        showDiscountInline
      />
    )}
    <DailyEstimatedDeliveryTag estimatedDelivery={item.estimated_delivery || item.estimated_delivery_date} />
    {item.subscription_text ? <Text style={styles.delivery}>{item.subscription_text}</Text> : null}
  </View>
);

/**
 * These are laid over the picture as its children and take their places absolutely: tag and timer
 * at the top, the instant icon at the bottom. The timer is keyed by its deadline, so a new
 * deadline mounts a fresh timer and no state of the old one is carried over.
 */
const Marks = ({ item }: { item: CatalogHit }) => (
  <>
    <View style={styles.top}>
      <Badge text={item.deal_tag?.text} style={styles.tag} />
      {isValidDealTimer(item.deal_expires) ? (
        <DailyDealTimer key={item.deal_expires} expires={item.deal_expires} />
      ) : null}
    </View>
    {ProductFlag.isInstant(item.flags) ? (
      <Image source={ThemeManager.icons.dailyInstantTag()} style={styles.instant} />
    ) : null}
  </>
);

/** They lie over the tile's picture and not in it, because both can be pressed. */
const Signs = ({ item, navigator, style }: ProductTileProps) => (
  <View pointerEvents="box-none" style={[styles.signs, item.deal_tag && styles.underTag, style]}>
    <DailyProductBoxBadges badgelist={item.badges} navigator={navigator} />
  </View>
);

/** That the quick delivery brings it too. */
const InstantStrip = ({ item, style }: { item: CatalogHit; style?: StyleProp<ViewStyle> }) =>
  ProductFlag.isInstant(item.flags) ? (
    <View style={[styles.strip, style]}>
      <Text style={styles.stripText}>{I18n.t("gc_instant_delivery")}</Text>
    </View>
  ) : null;

/** The way to have it again and again, for less. */
function Subscribe({ item, navigator }: ProductTileProps) {
  // The tag's component is read from a store and not imported, so it may not be there yet.
  // Subscribing to the store makes the tile draw the tag as soon as the component is set, without
  // a new prop from above.
  const { SubscribeTag } = useSyncExternalStore(lateBox.subscribe, lateBox.getState);
  const { sub_discount, sku_config, offer_code } = item;
  // Nothing is drawn until the component is there and the discount has at least one stage. The
  // last test can never decide the outcome, as a missing discount has no stages either, but it
  // tells the compiler that the value exists.
  if (!SubscribeTag || present(sub_discount?.stages).length === 0 || !sub_discount) return null;
  return (
    <SubscribeTag
      subDiscount={sub_discount}
      navigator={navigator}
      sku={sku_config}
      offerCode={offer_code}
      style={styles.subscribe}
    />
  );
}

/** The tiles of the daily marketplace's first generation. */
export const DailyProductBoxVertical = (props: ProductTileProps) => (
  <View style={[styles.box, widthInRow(props), props.style]}>
    <Touchable accessibilityLabel={undefined} onPress={() => void openHit(props)}>
      <TilePicture item={props.item} size={props.imageSizeStyle}>
        <Marks item={props.item} />
      </TilePicture>
      <Facts
        item={props.item}
        nameStyle={styles.name}
        salePriceStyle={styles.sale}
        priceStyle={styles.price}
      />
      <InstantStrip item={props.item} />
    </Touchable>
    <Signs {...props} style={undefined} />
    <Subscribe {...props} />
  </View>
);

/**
 * Here the caller's picture size is optional and falls back to the row's own, and the outer style
 * is applied as it comes, without a width for the row. The facts take the space that the picture
 * leaves. The style given to the badges must follow the spread, or the style meant for the whole
 * tile would land on them; the upright tile passes undefined for the same reason.
 */
export const DailyProductBoxHorizontal = (props: ProductTileProps) => (
  <View style={props.style}>
    <Touchable accessibilityLabel={undefined} onPress={() => void openHit(props)} style={styles.row}>
      <TilePicture item={props.item} size={props.imageSizeStyle ?? styles.rowPicture}>
        <Marks item={props.item} />
      </TilePicture>
      <View style={styles.rowFacts}>
        <Facts
          item={props.item}
          nameStyle={styles.rowName}
          salePriceStyle={styles.rowSale}
          priceStyle={styles.rowPrice}
        />
        <InstantStrip item={props.item} style={styles.rowStrip} />
      </View>
    </Touchable>
    <Signs {...props} style={styles.rowSigns} />
    <Subscribe {...props} />
  </View>
);

/**
 * Some of these work only on top of another. The style rowSigns is merged after signs and clears
 * its end of 0, so that its width counts and the badges stay over the picture instead of crossing
 * the row. The style underTag moves the badges from 8 down to 34, because a deal tag begins at 6
 * and would lie beneath them.
 */
const styles = StyleSheet.create({
  box: { width: "$productBoxWidth", paddingHorizontal: 6 },
  row: { flexDirection: "row", alignItems: "center" },
  rowPicture: { width: "$productBoxHorizontalImageWidth", height: "$productBoxHorizontalImageHeight" },
  rowFacts: { flex: 1, marginStart: 12 },
  facts: { gap: 3, paddingTop: 6 },
  name: { fontSize: 14 },
  rowName: { fontSize: 15 },
  quiet: { fontSize: 12, color: "$dailyGrayShuttleColor" },
  sale: { fontSize: 17 },
  rowSale: { fontSize: 18 },
  price: { fontSize: 12 },
  rowPrice: { fontSize: 13 },
  discount: { borderRadius: 10, paddingHorizontal: 6 },
  delivery: { fontSize: 12, color: "$dailyDarkGreen" },
  top: { position: "absolute", top: 6, start: 6, end: 6, gap: 4, alignItems: "flex-start" },
  tag: { maxWidth: "87%" },
  signs: { position: "absolute", top: 8, start: 0, end: 0, alignItems: "flex-end", paddingEnd: 12 },
  underTag: { top: 34 },
  rowSigns: { end: undefined, width: "$productBoxHorizontalImageWidth", paddingEnd: 6 },
  instant: { position: "absolute", bottom: 6, start: 6, width: 22, height: 22 },
  rowStrip: { width: 140 },
  subscribe: { marginTop: 6 },
  strip: {
    minHeight: 20,
    marginTop: 6,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 4,
    backgroundColor: "$lightPurpleColor",
  },
  stripText: { fontSize: 11, fontWeight: "600", color: "$purpleColor" },
});
