/*
 * Works out the amount to pay from the price and the sale price and draws it. If the saving is
 * worth showing, or the caller insists, a second part follows with the struck price. The
 * percentage, the VAT message and the info button belong to that second part, so they go when it
 * goes. With neither amount known nothing is drawn.
 */
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { PriceDiscountUtil } from "../../device/PriceDiscountUtil";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { currentPrice } from "../../utils/currentPrice";
import { Button } from "../Button";
import { Discount } from "../Discount";
import { Image } from "../Image";
import { VATMessage } from "../VATMessage";
import { Price } from "./Price";

export interface PriceDiscountedProps {
  /**
   * Null and undefined mean there is no sale, while 0 is a sale price and makes the item free.
   */
  salePrice?: number | null;
  /** Without it, and without a sale price, nothing is said: it isn't free. */
  price: number | null | undefined;
  salePriceStyle?: StyleProp<TextStyle>;
  saleCurrencyStyle?: StyleProp<TextStyle>;
  /**
   * The line through comes before this in the style list, so it can be overridden here. Price
   * looks for that line to tell screen readers that this is the price before.
   */
  priceStyle?: StyleProp<TextStyle>;
  priceCurrencyStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** The struck price, the percentage and what follows in one row. */
  showDiscountInline?: boolean;
  /**
   * Skips the test of how large the saving is, but the price must still be known. With a price of
   * 80 and no sale price, 80 is shown twice, the second time struck.
   */
  alwaysShowDiscount?: boolean;
  discountStyle?: StyleProp<TextStyle>;
  discountRowStyle?: StyleProp<ViewStyle>;
  /**
   * Covers the struck price only; the amount to pay has `hideSaleCurrency`.
   */
  hideCurrency?: boolean;
  hideSaleCurrency?: boolean;
  /**
   * The message stands in the discount part, so 100 with a sale price of 96.50 on zarn shows "AED
   * 96.50" and no message.
   */
  showVATMessage?: boolean;
  isCompact?: boolean;
  salePricePrecision?: number;
  pricePrecision?: number;
  /**
   * Leaves "29%" of "29% off".
   */
  hideOffText?: boolean;
  /**
   * The info button is drawn only if this is given and the discount part is shown.
   */
  priceInfoAction?: () => void;
  allowFontScaling?: boolean;
}

/** What is paid, and beside it what it cost before, where the saving is large enough. */
export function PriceDiscounted({
  salePrice,
  price,
  isCompact = false,
  salePricePrecision = 2,
  pricePrecision = 2,
  showDiscountInline = false,
  showVATMessage = false,
  ...props
}: PriceDiscountedProps) {
  // The sale price if there is one, even when it is higher: 80 with a sale price of 90 gives 90.
  // Otherwise the price.
  const paid = currentPrice(price, salePrice);
  // The loose comparison catches both null and undefined but lets 0 through, which is drawn as a
  // price.
  if (paid == null) return null;
  // An unknown price is ruled out first, even with `alwaysShowDiscount`, because Price would draw
  // a dash for it. From 100 to 71 both amounts are shown.
  const isDiscountShown =
    price != null && (props.alwaysShowDiscount || PriceDiscountUtil.shouldShowDiscount(price, salePrice));
  return (
    <View style={[styles.container, props.style]}>
      <View style={showVATMessage && styles.row}>
        <Price
          price={paid}
          allowFontScaling={props.allowFontScaling}
          style={[styles.salePrice, props.salePriceStyle]}
          currencyStyle={[styles.saleCurrency, props.saleCurrencyStyle]}
          hideCurrency={props.hideSaleCurrency}
          isCompact={isCompact}
          precision={salePricePrecision}
        />
      </View>
      {isDiscountShown ? (
        <View style={showDiscountInline && [styles.row, styles.inline, props.discountRowStyle]}>
          <Price
            price={price}
            allowFontScaling={props.allowFontScaling}
            style={[styles.price, props.priceStyle]}
            currencyStyle={props.priceCurrencyStyle}
            hideCurrency={props.hideCurrency}
            isCompact={isCompact}
            precision={pricePrecision}
          />
          {showDiscountInline ? (
            <Discount
              price={price}
              salePrice={salePrice}
              fontSize={12}
              hideOffText={props.hideOffText}
              style={[styles.discount, props.discountStyle]}
            />
          ) : null}
          {showVATMessage ? <VATMessage style={styles.vat} /> : null}
          {props.priceInfoAction ? (
            <Button
              accessibilityLabel={I18n.t("more_info")}
              onPress={props.priceInfoAction}
              style={styles.info}
            >
              <Image source={ThemeManager.icons.infoSimple()} style={styles.infoIcon} />
            </Button>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: "row",
    flexWrap: "wrap",
    // On iOS the large and the small amount stand on one line of writing; elsewhere they are
    // centred on each other.
    alignItems: () => (Platform.OS === "ios" ? "baseline" : "center"),
  },
  row: { flexDirection: "row", alignItems: "center" },
  inline: { marginTop: 4 },
  salePrice: { fontWeight: "bold", fontSize: 16, color: "$charcoalGreyColor", marginEnd: 4 },
  saleCurrency: { fontWeight: "normal", fontSize: "$increasedMediumFont", marginEnd: 0 },
  price: { fontSize: "$increasedMediumFont", color: "$steelColor", textDecorationLine: "line-through" },
  discount: { fontWeight: "bold", marginStart: 6 },
  vat: { marginStart: 8 },
  info: { minWidth: 18, marginStart: 5 },
  infoIcon: { width: 18, height: 18 },
});
