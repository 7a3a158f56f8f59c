/*
 * Draws a deal as a card of fixed height: picture on top, then the title with either the prices or
 * a short text. A press on the card goes to ModuleHelper with the deal and its link. The control
 * that adds to the cart lies over the picture but outside the pressable part, so using it does not
 * open the deal as well.
 */
import { View } from "react-native";
import { Image } from "../../../kit/Image";
import { ProductBoxAddToCart } from "../../../kit/ProductBoxAddToCart";
import { ProductFlag } from "../../../kit/ProductFlag";
import { Text } from "../../../kit/Text";
import { About, Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ModuleHelper } from "../../ModuleHelper";
import { DealPrice } from "../DealPrice";
import type { DealCardProps, DealSlot } from "../deals";

/**
 * The rows that use this card need its width as a number too, to size their columns and work out
 * how far they scroll.
 */
export const DEAL_WIDTH = 144;

/**
 * With hasText set the prices never show, even when the deal has no subText; that line is then
 * left empty.
 */
interface DealSlotCardProps extends DealCardProps<DealSlot> {
  /** Shows a text in place of the prices. */
  hasText?: boolean;
}

/** A deal: its picture, its name, and why it is one. */
export function DealSlotCard({
  deal,
  hasText,
  parentContext,
  navigator,
  canonicalUrl,
  analytics,
}: DealSlotCardProps) {
  // offerCode and flags together decide on the cart control: without a code, or without the quick
  // flag, it is not drawn.
  const { linkUrl, priceColor, subText, subTextColor, offerCode, flags } = deal;
  // One colour serves both prices. Null lets each keep its own, and the line through the former
  // price is not affected.
  const color = priceColor ? { color: priceColor } : null;
  // The whole deal goes along as the item, beside the link.
  const open = () => ModuleHelper.handlePress({ item: deal, linkUrl, navigator, canonicalUrl, analytics });
  return (
    <View style={styles.slot}>
      <Touchable accessibilityLabel={undefined} activeOpacity={0.8} onPress={open}>
        <Image source={{ uri: deal.imageUrl }} style={styles.picture} resizeMode="contain" />
        <View style={styles.details}>
          <Text style={styles.title} numberOfLines={2}>
            {deal.title}
          </Text>
          {hasText ? (
            subText ? (
              <Text style={subTextColor ? { color: subTextColor } : null} numberOfLines={1}>
                {subText}
              </Text>
            ) : null
          ) : (
            <DealPrice
              originalPrice={deal.originalPrice}
              price={deal.unitPrice}
              originalPriceStyle={color}
              priceStyle={color}
            />
          )}
        </View>
        {deal.label ? (
          <View style={styles.label}>
            <Text style={styles.labelText} numberOfLines={1}>
              {deal.label}
            </Text>
          </View>
        ) : null}
      </Touchable>
      {offerCode && ProductFlag.isQuickATC(flags) ? (
        <View style={styles.overPicture} pointerEvents="box-none">
          <View style={styles.add}>
            <About value={deal.title}>
              <ProductBoxAddToCart
                offerCode={offerCode}
                skuConfig={deal.skuConfig}
                flags={flags}
                price={deal.originalPrice}
                salePrice={deal.unitPrice}
                parentContext={parentContext}
                navigator={navigator}
                closedZeroQuantityStyle={styles.closedStepper}
              />
            </About>
          </View>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The card is 164 high: 100 of picture and 64 of details. The layer over the picture repeats the
 * 100, so the two must change together for the cart control to stay 5 above the picture's lower
 * edge. That layer is box-none, which lets presses beside the control reach the picture below.
 */
const styles = StyleSheet.create({
  slot: { overflow: "hidden", borderRadius: 8, backgroundColor: "#f7f7f7" },
  picture: { width: "100%", height: 100, backgroundColor: "$whiteColor" },
  details: { height: 64, justifyContent: "center", paddingHorizontal: 8, gap: 4 },
  title: { fontSize: "$increasedMediumFont", lineHeight: 15, fontWeight: "600", textAlign: "left" },
  label: {
    position: "absolute",
    top: 0,
    end: 0,
    marginStart: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderBottomStartRadius: 8,
    backgroundColor: "$yellowColor",
  },
  labelText: { fontSize: 11, fontWeight: "700" },
  overPicture: { position: "absolute", top: 0, start: 0, end: 0, height: 100 },
  add: { position: "absolute", bottom: 5, end: 5 },
  closedStepper: { borderWidth: 1, borderColor: "$borderColor" },
});
