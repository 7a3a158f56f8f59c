/*
 * Draws a small product with a quantity stepper laid over the lower edge of its picture, and sets
 * the tile size that strips share. `useCartQuantity` supplies the stepper and calls back when
 * something is added or removed, which is where analytics are sent. A press on the picture opens
 * the product with the current quantity. For a customizable product the stepper shows the total in
 * the cart, and its buttons open the product instead of changing the quantity.
 */
import { View } from "react-native";
import { Analytics } from "../../../src/analytics/Analytics";
import { AnalyticsBraze } from "../../../src/analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getFormattedPrice } from "../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../src/i18n/I18n";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { Price } from "../../../src/kit/Price";
import type { ParentContext } from "../../../src/kit/ProductBox";
import { About, Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { currentPrice } from "../../../src/utils/currentPrice";
import { isAmount } from "../../../src/utils/isAmount";
import { InstantQuantitySelectorTicker } from "../cart/InstantQuantitySelectorTicker";
import { useCartQuantity } from "../cart/useCartQuantity";
import { useTotalInCart } from "../cart/useTotalInCart";
import type { InstantHit } from "../catalog/InstantHit";
import { openInstantProduct } from "../product/openInstantProduct";

/**
 * `ProductStrip` uses it too, for its item width and end padding, so the tile's margin and these
 * have to change together.
 */
export const GAP = 12;

/** Of a tile where `numPerRow` of them share the screen's width. */
export function stripTileSize(numPerRow?: number) {
  // `||` makes 0 count as not given. The fraction leaves a part of a fifth tile in sight.
  const perRow = numPerRow || 4.4;
  // Subtracts 16 at both sides and the gaps between the tiles. A screen of 375 with 4.4 tiles
  // gives (375 - 32 - 40.8) / 4.4 = 68.7, so 69 wide and, by the ratio below, 94 high.
  const width = Math.round((ThemeManager.metrics.screenWidth() - 32 - (perRow - 1) * GAP) / perRow);
  return { width, height: Math.round(width * 1.36375) };
}

export interface StripTileProps {
  item: InstantHit;
  index: number;
  navigator: ScreenNavigator;
  numPerRow?: number;
  parentContext?: ParentContext;
  widgetCode?: string;
  /** The tab of recommendations that holds the tile. */
  tabCode?: string;
  /**
   * Also changes the label of the pressable part, see the returned view.
   */
  showPrice?: boolean;
  /**
   * Passed to `useCartQuantity` as its `pause`.
   */
  debounceTime: number;
  /** What the screens are told that the tile opens. */
  productProps: object;
  summaryProps: object;
}

/** A small product whose quantity can be changed on its picture. */
export function StripTile(props: StripTileProps) {
  const { item, index, navigator, parentContext, widgetCode, tabCode } = props;
  const { sku = "", isCustomizable } = item;
  const price = currentPrice(item.price, item.sale_price);
  const plx = parentContext?.plx;
  // `most` is the product's own limit. The callbacks report; they do not change the cart
  // themselves.
  const stepper = useCartQuantity({
    goods: { sku },
    most: item.max_qty,
    pause: props.debounceTime,
    // `recTabCode` is spread in when there is a tab, so that events from other strips lack the key
    // altogether.
    onAdd: (q) =>
      Analytics.trackInstantAddToCart({
        plx,
        sku,
        q,
        ix: index,
        wc: widgetCode,
        phid: parentContext?.previousHitId ?? "",
        price,
        ...(tabCode && { recTabCode: tabCode }),
      }),
    // Sent to two services, which know the product under different keys.
    onRemove: () => {
      AnalyticsZAT.track("remove_from_cart", { plx, sku, ix: index });
      AnalyticsBraze.track("remove_from_cart", { skuConfig: sku });
    },
  });
  // Fetched for every tile because hooks can't be conditional, though it is shown just for
  // customizable products.
  const total = useTotalInCart(sku);
  // All the tile's props go along, among them `productProps` and `summaryProps` for the screens
  // that open.
  const open = () => openInstantProduct(navigator, { ...props, quantity: stepper.quantity });
  const size = stripTileSize(props.numPerRow);
  const name = item.title ?? item.name;
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // Counts the characters of the formatted price to estimate its width. A missing price is counted
  // as 0 here, but then no price is drawn.
  const letters = getFormattedPrice(price ?? 0, currency).length;
  // Estimated width of a character as a share of the font size. Nine characters on a tile of 69
  // give 69 / (0.58 × 9) = 13.2; eight would give 14.9, which is capped at 14.
  const letterWidth = I18n.isRTL() ? 0.5 : 0.58;
  // With both price and picture the pressable part gets no label, and the name stays on the
  // picture; otherwise it carries the name itself. The stepper's layer is as high as the picture
  // and lets touches through beside the buttons, or everywhere when the product is customizable.
  return (
    <View style={[styles.tile, { width: size.width }]}>
      <Touchable
        accessibilityLabel={props.showPrice && item.image_key ? undefined : name}
        onPress={open}
        activeOpacity={0.7}
      >
        <ImageCDN
          imageKey={item.image_key}
          accessibilityLabel={name}
          resizeMode="contain"
          style={[styles.picture, size]}
        />
        {props.showPrice && isAmount(price) ? (
          <Price
            price={price}
            adjustsFontSizeToFit
            // So that prices fit narrow tiles where texts don't shrink by themselves, too.
            style={[styles.price, { fontSize: Math.min(14, size.width / (letterWidth * letters)) }]}
          />
        ) : null}
      </Touchable>
      <View
        style={[styles.stepperPlace, { height: size.height }]}
        pointerEvents={isCustomizable ? "none" : "box-none"}
      >
        <About value={name}>
          <InstantQuantitySelectorTicker
            // Fingers reach the tile beneath. Keys and screen readers press these, which open the same.
            stepper={
              isCustomizable ? { ...stepper, count: total, isFull: false, add: open, take: open } : stepper
            }
            isReorder
            size={12}
            style={styles.stepper}
          />
        </About>
      </View>
    </View>
  );
}

/**
 * The layer lies over the picture by absolute position, and `flex-end` pushes the stepper to the
 * picture's lower edge, clear of the price beneath.
 */
const styles = StyleSheet.create({
  tile: { marginEnd: GAP },
  picture: {
    ...ThemeManager.styles.instantItemImageBorderStyle(),
    backgroundColor: "$instantLightGrayColor",
  },
  price: { marginTop: 6, textAlign: "center", fontWeight: "bold", color: "$instantCTAColor" },
  stepperPlace: { position: "absolute", top: 0, start: 0, end: 0, justifyContent: "flex-end", padding: 4 },
  stepper: { minHeight: 28, paddingHorizontal: 6 },
});
