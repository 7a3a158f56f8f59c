/*
 * Draws the facts of an instant product inside a tile: its price, its name with an optional size
 * line, and at most one badge. The components keep no state and don't call each other. Each takes
 * the item and works out what to show at render, so a tile can place them wherever its layout
 * needs them. What they share is the style sheet at the end, which reserves height for the prices.
 */
import { type ImageStyle, type StyleProp, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { DailyProductBadges, isDailyProductBadge } from "../../../../src/kit/DailyProductBoxBadges";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { currentPrice } from "../../../../src/utils/currentPrice";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { InstantHit } from "../../catalog/InstantHit";
import { InstantPriceDetailsTag } from "../InstantPriceDetailsTag";
import { InstantPriceDiscounted } from "../InstantPriceDiscounted";

interface PriceProps {
  item: InstantHit;
  /** Without it the price isn't explained. */
  navigator?: ScreenNavigator;
  /** Under each other, where there is little room. */
  isStacked?: boolean;
  /** Three in a row, or more: there is room for one currency. */
  isNarrow?: boolean;
  /**
   * Drops the wrapper's styles altogether, reserved height included. With it, isStacked still
   * hides the currency and turns the prices into a column.
   */
  isHorizontal?: boolean;
}

export function TilePrice({ item, navigator, isStacked, isNarrow, isHorizontal }: PriceProps) {
  const { price } = item;
  const paid = currentPrice(price, item.sale_price);
  // Compares amounts, not the raw values. With a price of 10 and 8 to pay, 8 < 10 holds and 10 is
  // struck through. With equal amounts strikedPrice stays undefined, so no old price is passed on.
  const isDown = amountOf(paid) < amountOf(price);
  // The wrapper takes no touches itself but lets its children have them, so the details tag can be
  // pressed. The prices take none, and a press on them reaches what lies behind.
  return (
    <View
      pointerEvents="box-none"
      style={isHorizontal ? null : [styles.prices, isStacked && styles.highPrices]}
    >
      <InstantPriceDetailsTag
        navigator={navigator}
        salePriceDetails={item.salePriceDetails}
        vipPriceDetails={item.vipPriceDetails}
        exclusivePriceDetails={item.exclusivePriceDetails}
        hideCurrency={isStacked || isNarrow}
      />
      <View pointerEvents="none">
        <InstantPriceDiscounted
          offerPrice={paid}
          strikedPrice={isDown ? price : undefined}
          offerPriceStyle={styles.paid}
          strikedPriceStyle={styles.struck}
          hideStrikedCurrency
          style={isStacked && styles.stacked}
        />
      </View>
    </View>
  );
}

/**
 * Only a null or undefined title falls back to the name; an empty title is kept. An empty
 * size_info draws no second line.
 */
export const TileName = ({ item }: { item: InstantHit }) => (
  <>
    <Text numberOfLines={2} style={styles.title}>
      {item.title ?? item.name}
    </Text>
    {item.size_info ? (
      <Text numberOfLines={1} style={styles.size}>
        {item.size_info}
      </Text>
    ) : null}
  </>
);

/** What is most worth knowing about the product, as a sign. */
export function TileBadge({ item, style }: { item: InstantHit; style?: StyleProp<ImageStyle> }) {
  // The first badge in the item's own order that the app knows wins. Unknown ones are passed over,
  // so they neither hide a later known badge nor reach the table lookup below.
  const badge = presentTexts(item.badges).find(isDailyProductBadge);
  if (!badge) return null;
  const { icon, titleKey } = DailyProductBadges[badge];
  return <Image source={icon()} accessibilityLabel={I18n.t(titleKey)} style={[styles.badge, style]} />;
}

/**
 * In the style array highPrices comes after prices, so its 54 (63 from right to left) replaces 44
 * (48), while the alignment to the bottom stays. In stacked, column-reverse puts the first child
 * lowest.
 */
const styles = StyleSheet.create({
  // The tiles of a row line up, whatever their prices: what is paid stands last.
  prices: { minHeight: () => (I18n.isRTL() ? 48 : 44), justifyContent: "flex-end" },
  highPrices: { minHeight: () => (I18n.isRTL() ? 63 : 54) },
  stacked: { flexDirection: "column-reverse", alignItems: "flex-start" },
  badge: { width: 16, height: 16, margin: 2 },
  paid: { lineHeight: 18 },
  struck: { fontSize: 12, lineHeight: 15 },
  title: { fontSize: 13, lineHeight: 17 },
  size: { fontSize: 12, color: "$steelColor" },
});
