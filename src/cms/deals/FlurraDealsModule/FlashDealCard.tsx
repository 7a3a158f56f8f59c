/*
 * Draws a product of a timed sale: label, picture with the stock left, title and prices, and over
 * them an overlay when the deal can't be had. The status code steers it all: whether the card can
 * be pressed, whether the cart control shows and whether StatusOverlay covers the card. The card
 * and the overlay's button share one press handler, and the overlay's expiry is passed up together
 * with the deal.
 */
import { View } from "react-native";
import { ImageCDN } from "../../../kit/ImageCDN";
import { ProductBoxAddToCart } from "../../../kit/ProductBoxAddToCart";
import { ProductFlag } from "../../../kit/ProductFlag";
import { Text } from "../../../kit/Text";
import { About, Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ModuleHelper } from "../../ModuleHelper";
import { DealPrice } from "../DealPrice";
import type { DealCardProps, FlashDeal } from "../deals";
import { StatusOverlay } from "./StatusOverlay";
import { wordingStyle } from "./wordingStyle";

/** A product of the sale, under the state that its deal is in. */
export function FlashDealCard({
  deal,
  onExpire,
  parentContext,
  navigator,
  canonicalUrl,
  analytics,
}: DealCardProps<FlashDeal>) {
  // The default covers a deal that has no overlay: its status is undefined, so it is drawn
  // uncovered but can't be pressed.
  const { label, title, productImage, subText, stock, linkUrl, flags, overlay = {} } = deal;
  const status = overlay.statusCode;
  // A locked deal opens only if it has a link; the overlay lets the press through to the card. A
  // status that is not known here never opens, even with a link.
  const isOpen = status === "live" || (status === "locked" && Boolean(linkUrl));
  // The known closed states are listed one by one, so an unknown status gets no overlay. The cart
  // control can still show then, as it asks only that there is no overlay.
  const hasOverlay = status === "locked" || status === "sold-out" || status === "not-live";
  // Also used by the overlay's button. That is how a sold-out deal leads to its link although the
  // card itself is disabled.
  const open = () => ModuleHelper.handlePress({ item: deal, linkUrl, navigator, canonicalUrl, analytics });
  // Colours both the present price and the line through the former one. Without it wordingStyle
  // gives nothing, not even the bold passed to it, and the price keeps DealPrice's weight of 900.
  const priceColor = subText?.fontColor;
  return (
    <View style={[styles.card, label?.bgColor ? { borderColor: label.bgColor } : null]}>
      <Touchable accessibilityLabel={undefined} activeOpacity={0.8} disabled={!isOpen} onPress={open}>
        {label?.text ? (
          <View style={[styles.label, { backgroundColor: label.bgColor }]}>
            <Text style={[styles.labelText, wordingStyle(label)]} numberOfLines={1}>
              {label.text}
            </Text>
          </View>
        ) : null}
        <View style={[styles.picture, { backgroundColor: productImage?.bgColor }]}>
          <ImageCDN imageKey={productImage?.url} style={styles.photo} resizeMode="contain" />
          {stock ? <Text style={styles.stock}>{stock}</Text> : null}
        </View>
        <View style={styles.details}>
          <Text style={[styles.title, wordingStyle(title)]} numberOfLines={2}>
            {title?.text}
          </Text>
          <DealPrice
            originalPrice={subText?.originalPrice}
            price={subText?.discountPrice}
            lineColor={priceColor}
            priceStyle={wordingStyle({ fontColor: priceColor, fontWeight: subText?.fontWeight ?? "bold" })}
          />
        </View>
      </Touchable>
      {deal.isQuickAtc && !hasOverlay && ProductFlag.isQuickATC(flags) ? (
        <View style={styles.add}>
          <About value={title?.text}>
            <ProductBoxAddToCart
              offerCode={deal.offerCode}
              skuConfig={deal.skuConfig}
              flags={flags}
              price={deal.trackingOriginalPrice}
              salePrice={deal.trackingUnitPrice}
              parentContext={parentContext}
              navigator={navigator}
              closedZeroQuantityStyle={styles.closedStepper}
            />
          </About>
        </View>
      ) : null}
      {hasOverlay ? (
        <StatusOverlay overlay={overlay} onExpire={() => onExpire?.(deal)} onLinkPress={open} />
      ) : null}
    </View>
  );
}

/**
 * Both heights also place the cart control: 24 + 132 - 50 puts its top at 106, which is 50 above
 * the lower edge of a picture that has a label over it.
 */
const PICTURE_HEIGHT = 132;
const LABEL_HEIGHT = 24;

/**
 * The card clips its content so that the label and the overlay follow the round corners. The
 * title's least height of 34 is two lines of 17, which keeps the prices of neighbouring cards
 * level when one title is short.
 */
const styles = StyleSheet.create({
  card: {
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  label: { height: LABEL_HEIGHT, justifyContent: "center", paddingHorizontal: 8 },
  labelText: { fontSize: 12, textAlign: "center" },
  picture: { height: PICTURE_HEIGHT },
  photo: { width: "100%", height: "100%" },
  stock: {
    position: "absolute",
    start: 8,
    bottom: 8,
    overflow: "hidden",
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    fontSize: 11,
    fontWeight: "700",
    backgroundColor: "$whiteColor",
  },
  details: { padding: 8, gap: 4 },
  title: { minHeight: 34, fontSize: 13, lineHeight: 17 },
  add: { position: "absolute", end: 6, top: LABEL_HEIGHT + PICTURE_HEIGHT - 50 },
  closedStepper: { borderWidth: 1, borderColor: "$borderColor" },
});
