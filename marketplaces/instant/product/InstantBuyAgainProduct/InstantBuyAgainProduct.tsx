/*
 * Draws one product as a grid tile or as a full line, with a stepper for how many more to buy. The
 * wanted quantity belongs to the parent: it comes in as qtyDesired, a step goes out through
 * onSelectQuantity, and the new number shows once the parent passes it back. Picture, price, name
 * and stepper are built once and then arranged in one of two layouts.
 */
import { View } from "react-native";
import { useStepper } from "../../../../src/basket/useStepper";
import { I18n } from "../../../../src/i18n/I18n";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { InstantQuantitySelectorTicker } from "../../cart/InstantQuantitySelectorTicker";
import type { InstantHit } from "../../catalog/InstantHit";
import { InstantDiscountTag } from "../InstantDiscountTag";
import { TileName, TilePrice } from "../InstantProductBox/TileFacts";

/** A product of an earlier order. */
export interface BuyAgainItem extends InstantHit {
  /**
   * Handed back with each change, so the parent knows which product it concerns.
   */
  sku: string;
  /**
   * Uses up part of max_qty, so it lowers how many more can be wanted.
   */
  qtyInCart?: number;
  /** How many more the customer wants. */
  qtyDesired?: number;
  modifiers?: readonly string[];
  /**
   * Shown as the price only where `price` is absent.
   */
  offerPrice?: number;
  subtitle?: string;
}

interface Props {
  product: BuyAgainItem;
  /** Its column, of three. */
  index?: number;
  /** In a line of its own. */
  horizontal?: boolean;
  /**
   * Gets the new total wanted, not the step: going from 1 to 2 reports 2.
   */
  onSelectQuantity: (sku: string, quantity: number) => void;
}

/** Asks how many of a product to buy again. Nothing goes into the cart from here. */
export function InstantBuyAgainProduct({ product, index = 0, horizontal = false, onSelectQuantity }: Props) {
  // Without max_qty there is no upper limit.
  const { sku, qtyInCart = 0, qtyDesired = 0, max_qty = Number.POSITIVE_INFINITY, subtitle } = product;
  // Only an explicit false counts as out; a product that says nothing can still be chosen.
  const isOut = product.is_buyable === false;
  // Never below zero: with a limit of 4 and 5 in the cart, the room is 0 rather than -1.
  const room = Math.max(0, max_qty - qtyInCart);
  const stepper = useStepper({
    quantity: qtyDesired,
    most: room,
    // The change is over at once, because no request is made, so onEnd follows directly.
    change: (wanted, onEnd) => {
      onSelectQuantity(sku, wanted);
      onEnd();
    },
  });
  // The reason for being out goes before the notice of a full cart, and only one band is drawn.
  const picture = (
    <View style={[styles.picture, horizontal && styles.besidePicture]}>
      <ImageCDN
        imageKey={product.image_key}
        resizeMode="contain"
        style={[styles.photo, isOut && styles.faded]}
      />
      {product.discountPercent ? (
        <InstantDiscountTag discountPercent={product.discountPercent} style={styles.discount} />
      ) : null}
      {isOut && product.not_buyable_reason ? (
        <Text style={[styles.band, styles.out]}>{product.not_buyable_reason}</Text>
      ) : room === 0 ? (
        <Text style={[styles.band, styles.full]}>{I18n.t("full_stock_in_cart")}</Text>
      ) : null}
    </View>
  );
  // Copies the product rather than changing the parent's object. `??` keeps a price of 0.
  const priced = { ...product, price: product.price ?? product.offerPrice };
  const price = <TilePrice item={priced} isStacked={!horizontal} isHorizontal={horizontal} />;
  const name = (
    <>
      <TileName item={product} />
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </>
  );
  // The name given to About ends up in the stepper's labels, as in "One more: Milk", which tells
  // the tiles apart for a screen reader.
  const ticker = isOut ? null : (
    <About value={product.title ?? product.name}>
      <InstantQuantitySelectorTicker stepper={stepper} isBuyAgain size={28} style={styles.stepper} />
    </About>
  );
  // The line takes the full width, so index plays no part in it.
  if (horizontal) {
    return (
      <View style={styles.line}>
        {picture}
        <View style={styles.beside}>
          {name}
          <View style={styles.foot}>
            {price}
            {ticker}
          </View>
        </View>
      </View>
    );
  }
  // Three tiles share a row; the first column has no margin before it.
  const { productBoxWidth, productBoxMargin } = ThemeManager.metrics;
  return (
    <View
      style={[styles.tile, { width: productBoxWidth(3), marginStart: index > 0 ? productBoxMargin(3) : 0 }]}
    >
      {picture}
      {price}
      {name}
      {ticker}
    </View>
  );
}

/**
 * The photo is absolute and fills the frame, while flex-end pushes the band to the bottom edge
 * over it.
 */
const styles = StyleSheet.create({
  tile: { gap: 2, paddingBottom: 12 },
  picture: {
    ...ThemeManager.styles.instantItemImageBorderStyle(),
    aspectRatio: 1,
    justifyContent: "flex-end",
    overflow: "hidden",
  },
  besidePicture: { width: 96, height: 96 },
  photo: { position: "absolute", top: 0, start: 0, width: "100%", height: "100%" },
  faded: { opacity: 0.6 },
  discount: { position: "absolute", top: 0, end: 0 },
  band: { padding: 3, fontSize: 11, fontWeight: "bold", textAlign: "center" },
  out: { color: "$whiteColor", backgroundColor: "$instantGrayColor" },
  full: { color: "#7A4B00", backgroundColor: "#FFF1D6" },
  subtitle: { fontSize: 12, fontWeight: "600" },
  stepper: { alignSelf: "flex-start", marginTop: 4, backgroundColor: "$instantFadedBlueColor" },
  line: { flexDirection: "row", gap: 12, padding: 16 },
  beside: { flex: 1, gap: 2 },
  foot: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between", marginTop: "auto" },
});
