/*
 * Draws coupons as a sideways list of tickets, each with a title, an optional code text and an
 * arrow. Presses and visibility go up to the caller through callbacks; no state is kept here.
 * `memo` spares a new drawing only while the coupons, the flag and both callbacks stay the same
 * references, so a callback made anew on each render undoes it.
 */
import { memo } from "react";
import { View } from "react-native";
import { HtmlView } from "../../../kit/HtmlView";
import { Image } from "../../../kit/Image";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { ProductCouponTag } from "../../ProductDetailData";

interface Props {
  coupons: readonly ProductCouponTag[];
  /** The row is on the screen. */
  isTrackable: boolean;
  onTrackingChange: (isVisible: boolean, position: number) => void;
  onPress: (coupon: ProductCouponTag) => void;
}

/**
 * Keeps a long title or code to a single line, so that tickets do not grow in height with their
 * text.
 */
const oneLine = { numberOfLines: 1, allowFontScaling: false };

/** The coupons that the offer can be bought with, as tickets in a row. */
export const CouponList = memo(function CouponList({
  coupons,
  isTrackable,
  onTrackingChange,
  onPress,
}: Props) {
  return (
    <OptimizedFlatList
      horizontal
      data={coupons}
      initialItemWidth={240}
      showsHorizontalScrollIndicator={false}
      isTrackable={isTrackable}
      onItemTrackingChange={onTrackingChange}
      keyExtractor={({ discount_canonical_url }, index) => discount_canonical_url ?? String(index)}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <Ticket coupon={item} onPress={() => onPress(item)} />}
    />
  );
});

function Ticket({ coupon, onPress }: { coupon: ProductCouponTag; onPress: () => void }) {
  const { discount_tag_title: title, discount_code_display_text: text } = coupon;
  // A coupon without a title draws nothing, but it stays in the list's data, so the indexes of
  // those after it do not move.
  if (!title) return null;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.ticket}>
      <Image source={ThemeManager.icons.discountGreenIcon()} style={styles.icon} />
      <View style={styles.texts}>
        <HtmlView value={title} nodeComponentProps={oneLine} stylesheet={titleText()} />
        {text ? <HtmlView value={text} nodeComponentProps={oneLine} stylesheet={codeText()} /> : null}
      </View>
      <Image source={ThemeManager.icons.arrowRightWhite()} style={styles.arrow} />
      <View style={[styles.notch, styles.startNotch]} />
      <View style={[styles.notch, styles.endNotch]} />
    </Touchable>
  );
}

/**
 * A function and not a constant, so the colour is read from the theme at each drawing instead of
 * once on loading.
 */
const titleText = () => ({ p: { fontSize: 14, color: ThemeManager.colors.whiteColor() } });
const codeText = () => ({ p: { fontSize: 12, color: ThemeManager.colors.whiteColor() } });

/**
 * Icon, arrow, two gaps and the padding take 20 + 10 + 20 + 36 = 86, so texts held to 140 less
 * than the screen leave the ticket narrower than it. The notches are white circles of 14 pushed
 * out by half, 7, and look like bites only on a white background.
 */
const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: "$edgeSpacing", paddingTop: 16 },
  ticket: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 18,
    borderRadius: 8,
    backgroundColor: "$greenColor",
  },
  icon: { width: 20, height: 20, tintColor: "$whiteColor" },
  texts: { maxWidth: "$screenWidth - 140" },
  arrow: { width: 10, height: 10 },
  notch: {
    position: "absolute",
    top: "50%",
    width: 14,
    height: 14,
    marginTop: -7,
    borderRadius: 7,
    backgroundColor: "$whiteColor",
  },
  startNotch: { start: -7 },
  endNotch: { end: -7 },
});
