/*
 * Turns the prices of a basket or order into a list of lines, from the items down to the total.
 * Delivery and coupon are worked out here in cents; the other amounts are passed on as they came.
 * Lines for discount, tip, coupon and credits appear only when they have something to show, while
 * items, delivery, service fee and total stay. The navigator serves the service fee's overlay and
 * the way to the membership from its banner.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { HTDivider } from "../../kit/HTDivider";
import { htNavigation } from "../../navigation/htNavigation";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { inCents } from "../amounts";
import type { HTPrices } from "../HTBasketData";
import { HTZarnOneMovBanner } from "../HTZarnOneMov";
import { HTPriceBreakdownItem } from "./HTPriceBreakdownItem";

export interface HTPriceBreakdownProps {
  /** Or an order: it names its prices in the same way. */
  basket: HTPrices;
  /**
   * Handed to htNavigation, which supplies both the overlay and the route used below.
   */
  navigator: ScreenNavigator;
  /** Whether there is an invoice to open. */
  viewInvoice?: boolean;
  /**
   * Without it the invoice button still shows if viewInvoice is set, but a press does nothing.
   */
  onViewInvoice?: () => void;
  /**
   * Leaves out the membership banner beneath the delivery fee; the prices are not affected.
   */
  noZarnOneBanner?: boolean;
}

/**
 * The content of the overlay behind the service fee's info icon. The explanation comes with the
 * basket's messages; if there is none, the title stands alone.
 */
const ServiceFeeInfo = ({ text }: { text?: string }) => (
  <View style={styles.info}>
    <Text style={styles.title}>{I18n.t("ht_price_what_is_service_fee")}</Text>
    <Text style={styles.infoText}>{text}</Text>
  </View>
);

/** How the price of a basket or an order is made up. */
export function HTPriceBreakdown(props: HTPriceBreakdownProps) {
  const { basket, navigator, viewInvoice, onViewInvoice, noZarnOneBanner } = props;
  const { discountInfo, membershipInfo, currencyCode, customerMessages } = basket;
  // Discounts are negative amounts, and orderDiscount already includes the other two.
  const { orderDiscount, orderDiscountInventory, orderDiscountDelivery } = discountInfo ?? {};
  // Adding the negative discount gives what delivery really costs: 7 and -7 come to 700 - 700 = 0
  // cents, shown as free. Counting in cents keeps the test for exactly zero from failing on a
  // fraction's rounding error.
  const delivery = inCents(basket.orderDeliveryFee) + inCents(orderDiscountDelivery);
  // What is left of the whole discount once the parts shown elsewhere are taken out, so that
  // nothing is counted twice. With -25 in all, -10 on items and -7 on delivery, it is -2500 + 1000
  // + 700 = -800 cents, a line of -8. Zero or more gives no coupon line.
  const coupon = inCents(orderDiscount) - inCents(orderDiscountInventory) - inCents(orderDiscountDelivery);
  const { showOverlay, goToZarnOne } = htNavigation(navigator);

  // The total is the basket's own orderPaymentAmount, not a sum of these lines. A line added or
  // hidden here therefore doesn't change it, and the lines have to be kept in step with what it
  // includes.
  return (
    <>
      <View style={styles.section}>
        <View style={styles.heading}>
          <Text style={styles.title}>{I18n.t("ht_price_breakdown")}</Text>
          {viewInvoice ? (
            <Button
              title={I18n.t("instant_view_invoice")}
              onPress={() => onViewInvoice?.()}
              textStyle={styles.link}
            />
          ) : null}
        </View>
        <HTPriceBreakdownItem
          currencyCode={currencyCode}
          text={I18n.t("ht_price_items_inclusive_vat")}
          price={basket.orderSubtotal}
        />
        {inCents(orderDiscountInventory) ? (
          <HTPriceBreakdownItem
            currencyCode={currencyCode}
            text={I18n.t("ht_price_discount")}
            price={orderDiscountInventory}
          />
        ) : null}
        <HTPriceBreakdownItem
          currencyCode={currencyCode}
          text={I18n.t("ht_price_delivery_fee")}
          price={delivery / 100}
          isFree={delivery === 0}
        />
        {noZarnOneBanner ? null : (
          <HTZarnOneMovBanner
            membershipInfo={membershipInfo}
            currencyCode={currencyCode}
            onClick={goToZarnOne}
          />
        )}
        <HTPriceBreakdownItem
          currencyCode={currencyCode}
          text={I18n.t("ht_price_service_fee")}
          price={basket.orderServiceFee}
          showInfo
          onInfoPress={() => showOverlay(<ServiceFeeInfo text={customerMessages?.serviceFeeInfo} />)}
        />
        {inCents(basket.orderRiderTip) ? (
          <HTPriceBreakdownItem
            currencyCode={currencyCode}
            text={I18n.t("ht_price_rider_tip")}
            price={basket.orderRiderTip}
          />
        ) : null}
        {coupon < 0 ? (
          <HTPriceBreakdownItem
            currencyCode={currencyCode}
            text={I18n.t("ht_price_coupon_discount")}
            price={coupon / 100}
          />
        ) : null}
        {inCents(basket.orderWalletAmount) ? (
          <HTPriceBreakdownItem
            currencyCode={currencyCode}
            text={I18n.t("ht_price_zarn_credits")}
            price={basket.orderWalletAmount}
          />
        ) : null}
        <HTDivider length={100} customStyle={styles.hairline} />
        <HTPriceBreakdownItem
          currencyCode={currencyCode}
          text={I18n.t("ht_price_order_total")}
          price={basket.orderPaymentAmount}
          isTotal
        />
      </View>
      <HTComponentDivider />
    </>
  );
}

/**
 * The hairline is measured from the screen's width, not from the section, so a change to the
 * section's padding doesn't carry over to it.
 */
const styles = StyleSheet.create({
  section: { padding: HTSpacing.level8, gap: HTSpacing.level2 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 32 },
  title: { fontSize: HTFontSizes.level8, fontWeight: "bold", color: HTColors.fontPrimary },
  link: { fontSize: HTFontSizes.level6, textDecorationLine: "underline", color: HTColors.primary },
  hairline: { width: "$screenWidth - 32", height: 0.5, marginVertical: HTSpacing.level3 },
  info: {
    padding: HTSpacing.level10,
    gap: HTSpacing.level5,
    alignItems: "flex-start",
    backgroundColor: HTColors.white,
  },
  infoText: { fontSize: HTFontSizes.level7, lineHeight: 22, color: HTColors.fontSecondary },
});
