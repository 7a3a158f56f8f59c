/*
 * Draws a grocery as an upright tile or as a row, with its marks, facts and a stepper for the
 * cart. Pressing the tile opens the details as an overlay, and the sizes of the upright tile open
 * an overlay of their own. Both overlays receive the same description of the product. The sizes
 * and the buttons over the picture lie outside the tile's touchable, so that using them does not
 * open the details.
 */
import { StyleSheet as NativeStyleSheet, View } from "react-native";
import { GroceryCartAddOrRemoveTrackingSource } from "../../analytics/GroceryAnalytics";
import { PriceDiscountUtil } from "../../device/PriceDiscountUtil";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { oneAtATime } from "../../navigation/oneAtATime";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { presentTexts } from "../../utils/presentTexts";
import { GroceryAddToCart } from "../GroceryAddToCart";
import { Image } from "../Image";
import { Price, PriceDiscounted } from "../Price";
import { Text } from "../Text";
import { About, Touchable } from "../Touchable";
import type { CatalogHit } from "./CatalogHit";
import { PictureButtons } from "./HitButtons";
import { openHit } from "./openHit";
import type { ProductTileProps } from "./ProductBoxProps";
import { TilePicture, widthInRow } from "./parts";

/**
 * Marks, facts and stepper all take the reduced price from here, so the percentage, the price
 * shown and the price reported agree. A sale price of null or undefined gives way to the deal's
 * price, but a sale price of 0 stands.
 */
const salePriceOf = ({ sale_price, deal }: CatalogHit) => sale_price ?? deal?.deal_price;

/**
 * The tag goes to the start of the row and the discount to the end. Without a tag an empty view
 * takes its place, because a lone child of a row spaced "space-between" would move to the start.
 */
function Marks({ item }: { item: CatalogHit }) {
  const { price } = item;
  const salePrice = salePriceOf(item);
  // The first test also narrows the type, so that the price is known to be a number where the
  // percentage is worked out. A price of 20 reduced to 15 gives 25%.
  const isDiscounted = price !== undefined && PriceDiscountUtil.shouldShowDiscount(price, salePrice);
  return (
    <View style={styles.marks}>
      {item.expiry_tag ? <Text style={styles.expiry}>{item.expiry_tag}</Text> : null}
      <View style={styles.markRow}>
        {item.sale_tag ? <Text style={styles.sale}>{item.sale_tag}</Text> : <View />}
        {isDiscounted ? (
          <View style={styles.discount}>
            <Text style={styles.discountText}>{PriceDiscountUtil.getDiscountPercent(price, salePrice)}%</Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Size and brand are joined after the missing ones are dropped, so no separator is left hanging
 * when there is just one. A product price of 0 is still shown, whereas a member price of 0 counts
 * as none.
 */
const Facts = ({ item }: { item: CatalogHit }) => (
  <View style={styles.facts}>
    <Text style={styles.name} numberOfLines={2}>
      {item.name}
    </Text>
    <Text style={styles.size} numberOfLines={1}>
      {[item.size_info, item.brand].filter(Boolean).join(" · ")}
    </Text>
    {item.price === undefined ? null : (
      <PriceDiscounted
        price={item.price}
        salePrice={salePriceOf(item)}
        salePriceStyle={styles.salePrice}
        saleCurrencyStyle={styles.currency}
        hideCurrency
      />
    )}
    {item.zarnone_price ? (
      <View style={styles.row}>
        <Price price={item.zarnone_price} style={styles.membership} />
        <Image source={ThemeManager.icons.infoSimple()} style={styles.icon} />
      </View>
    ) : null}
  </View>
);

const { PLP, CAROUSEL, PRODUCT_HIGHLIGHT } = GroceryCartAddOrRemoveTrackingSource;

/**
 * The cast tells the compiler what to expect and checks nothing at run time. The code goes to the
 * stepper's tracking and to the overlays alike, so both name the same widget.
 */
const widgetCodeOf = (context: ProductTileProps["context"]) => context?.widgetCode as string | undefined;

/**
 * Where it was used is decided in order: a listing comes first, even for a row, then the wide row,
 * and a carousel is what remains.
 */
function Stepper(props: ProductTileProps & { isWide?: boolean }) {
  const { item, isPLP, isWide, context, parentContext } = props;
  // The stepper needs its width as a number and not as a style. In the flattened list the
  // picture's size beats the width in the row, and the theme's tile width steps in when neither
  // gives one. The horizontal tile passes its column, which makes 90.
  const { width = ThemeManager.metrics.productBoxWidth() } = NativeStyleSheet.flatten([
    widthInRow(props),
    props.imageSizeStyle,
  ]);
  // Just an explicit false hides the stepper; a product that says nothing about it can be bought.
  if (item.is_buyable === false) return null;
  return (
    <GroceryAddToCart
      pskuCode={item.psku_code}
      expiryLevel={item.expiry_level}
      itemMaxQuantity={item.max_qty}
      totalWidth={Number(width)}
      trackSource={isPLP ? PLP : isWide ? PRODUCT_HIGHLIGHT : CAROUSEL}
      sku={item.sku}
      price={item.price}
      dealPrice={salePriceOf(item)}
      widgetCode={widgetCodeOf(context)}
      parentContext={parentContext}
    />
  );
}

/**
 * The widget's code is written after the spread, so it replaces any code that the parent context
 * already carries, even when this tile has none.
 */
const productOf = ({ item, parentContext, context }: ProductTileProps) => ({
  sku: item.sku,
  pskuCode: item.psku_code,
  expiryLevel: item.expiry_level,
  name: item.name,
  brand: item.brand,
  parentContext: { ...parentContext, widgetCode: widgetCodeOf(context) },
});

/** Groceries open over the list, which stays where it is. */
const open = (props: ProductTileProps) => {
  // The list's own navigator is passed along too, so that the details can reach the screen beneath
  // the overlay.
  const { navigator } = props;
  const onPress = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.GroceryProductDetailsScreen",
      passProps: { ...productOf(props), parentNavigator: navigator },
    });
  // The props are spread last, so an onPress that comes with them takes the place of the overlay
  // made here.
  void openHit({ onPress, ...props });
};

function Sizes(props: ProductTileProps) {
  const { item, navigator } = props;
  // Variants are reduced to their texts first, so the test below counts names that can be shown
  // and not entries. One name is enough for the pill to appear.
  const names = presentTexts(present(item.variants).map(({ variant_value }) => variant_value));
  if (names.length === 0) return null;
  // This overlay gets the picture's key on top of the shared description of the product.
  const choose = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.GrocerySizeVariantScreen",
      passProps: { ...productOf(props), imageKey: item.image_key },
    });
  // The sizes are seen with dots between them, as in "1 L · 2 L", but the label puts the same
  // names into a translated sentence.
  return (
    <Touchable
      accessibilityLabel={I18n.t("grocery_sizes", { sizes: joinWords(names) })}
      onPress={choose}
      style={styles.sizes}
    >
      <Text style={styles.sizeNames} numberOfLines={1}>
        {names.join(" · ")}
      </Text>
      <Image source={ThemeManager.icons.groceryCategoryButtonArrowDown()} style={styles.arrow} />
    </Touchable>
  );
}

/** The tiles of the daily marketplace: small, so that a basket is filled at a glance. */
export const GroceryProductBoxVertical = (props: ProductTileProps) => (
  <View style={[styles.box, widthInRow(props), props.style]}>
    <Touchable accessibilityLabel={undefined} onPress={() => open(props)} activeOpacity={0.8}>
      <TilePicture item={props.item} size={props.imageSizeStyle}>
        <Marks item={props.item} />
      </TilePicture>
      <Facts item={props.item} />
    </Touchable>
    <About value={props.item.name}>
      <Sizes {...props} />
    </About>
    <PictureButtons {...props} stepper={<Stepper {...props} />} />
  </View>
);

/**
 * The column's size goes to the picture, to the buttons over it and to the stepper, which keeps
 * them aligned at 90 wide. It is set after the spread, so a picture size from the caller has no
 * effect in a row. The sizes are left out here.
 */
export const GroceryProductBoxHorizontal = (props: ProductTileProps) => (
  <View style={[styles.line, props.style]}>
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => open(props)}
      activeOpacity={0.8}
      style={styles.across}
    >
      <TilePicture item={props.item} size={styles.column}>
        <Marks item={props.item} />
      </TilePicture>
      <View style={styles.beside}>
        <Facts item={props.item} />
      </View>
    </Touchable>
    <PictureButtons
      {...props}
      imageSizeStyle={styles.column}
      stepper={<Stepper {...props} isWide imageSizeStyle={styles.column} />}
    />
  </View>
);

/**
 * The marks lie across the top of the picture, with the expiry tag as a full line above the row of
 * the other two. The sale tag may shrink, so a long text gives way to the discount, whose width is
 * fixed at 30.
 */
const styles = StyleSheet.create({
  box: { width: "$productBoxWidth" },
  line: { marginVertical: 8 },
  across: { flexDirection: "row", alignItems: "flex-start" },
  column: { width: 90, height: 120 },
  beside: { flex: 1, marginStart: 12 },
  facts: { paddingTop: 6, gap: 2 },
  row: { flexDirection: "row", alignItems: "center" },
  name: { lineHeight: 17 },
  size: { fontSize: 12, color: "$groceryShuttleGray" },
  salePrice: { fontSize: 15 },
  currency: { fontSize: 10 },
  membership: { fontWeight: "bold", color: "$groceryZarnOneColor" },
  icon: { width: 14, height: 14, marginStart: 4 },
  sizes: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    maxWidth: "100%",
    gap: 2,
    marginTop: 4,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$groceryGrayHeather",
  },
  sizeNames: { flexShrink: 1, fontSize: 11, color: "$groceryShuttleGray" },
  arrow: { width: 9, height: 9 },

  marks: { position: "absolute", top: 0, start: 0, end: 0 },
  markRow: { flexDirection: "row", justifyContent: "space-between" },
  expiry: {
    fontSize: 11,
    lineHeight: 18,
    fontWeight: "bold",
    textAlign: "center",
    color: "$whiteColor",
    backgroundColor: "$dailyDarkGreen",
  },
  discount: {
    width: 30,
    height: 28,
    marginEnd: 8,
    alignItems: "center",
    justifyContent: "center",
    borderBottomStartRadius: 6,
    borderBottomEndRadius: 6,
    backgroundColor: "$groceryRed",
  },
  discountText: { fontSize: 10, fontWeight: "bold", color: "$whiteColor" },
  sale: {
    flexShrink: 1,
    alignSelf: "flex-start",
    marginTop: 6,
    paddingHorizontal: 6,
    overflow: "hidden",
    borderTopEndRadius: 6,
    borderBottomEndRadius: 6,
    fontSize: 11,
    lineHeight: 18,
    fontWeight: "bold",
    color: "$whiteColor",
    backgroundColor: "$groceryTreePoppy",
  },
});
