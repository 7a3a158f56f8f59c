/*
 * Draws the cost breakdown of a cart or order from its invoice, from the heading and item count
 * through coupon, subtotal, savings and fees down to the total. Plain sums go through one small
 * row component that drops out when there is no amount, while the entries of CartInvoiceEntryTypes
 * are worked out and filtered by helpers from the cart, so both places follow the same rules.
 * Coupon cashback stands below the total as a positive amount. Nothing is added up here: apart
 * from the minus sign on savings, the figures come straight from the invoice.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { CartCouponData, CartInvoiceData, CartItemData, FeeGroupDetails } from "../../cart/CartData";
import {
  CartInvoiceEntryTypes,
  getInvoiceEntryInfo,
  InvoiceEntry,
  isEntryShown,
  SummaryNote,
  summaryStyles as styles,
} from "../../cart/CartSummary";
import { CouponPreview } from "../../cart/CouponPreview";
import { I18n } from "../../i18n/I18n";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { VATMessage } from "../../kit/VATMessage";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";

export interface OrderSummaryProps {
  /**
   * Without it the cashback note is left out, and asking for a fee's details does nothing.
   */
  invoice?: CartInvoiceData;
  navigator?: ScreenNavigator;
  paymentMethodCode?: string;
  coupon?: CartCouponData;
  /**
   * Missing or 0 leaves the count out of the heading.
   */
  cartCount?: number;
  /** Explain the delivery fee. */
  shippingFeeGroupDetails?: FeeGroupDetails;
  /**
   * Handed on to the fee details overlay; the summary itself doesn't list them.
   */
  items?: readonly CartItemData[];
  cobrandCashbackMessage?: string;
  /** The order is still to be placed. */
  isCheckout?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Gives no row when amountOf comes to 0 or nothing. A saving is shown below zero whichever sign it
 * arrives with: 20 and -20 both become -20.
 */
const Amount = ({ title, sum, isSaving }: { title: string; sum?: number; isSaving?: boolean }) => {
  const amount = amountOf(sum);
  return amount ? (
    <View style={styles.row}>
      <Text style={styles.text}>{title}</Text>
      <Price price={isSaving ? -Math.abs(amount) : amount} style={isSaving ? styles.saving : styles.text} />
    </View>
  ) : null;
};

/** What an order comes to, and why. */
export function OrderSummary(props: OrderSummaryProps) {
  const { invoice, navigator, paymentMethodCode, coupon, cartCount, isCheckout = false, style } = props;
  // Has to come before the rows, which read the invoice's fields without checking for it.
  if (!invoice) return null;
  const fees = { invoice, shippingFeeGroupDetails: props.shippingFeeGroupDetails };
  // Changes the title of the payment fee; the sum is feePayment either way.
  const isCash = paymentMethodCode === PaymentMethods.COD;
  return (
    <View style={[styles.card, style]}>
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.totalText}>
          {I18n.t("checkout_summary")}
        </Text>
        {cartCount ? <Text style={styles.count}>{I18n.t("item", { count: cartCount })}</Text> : null}
      </View>
      <CouponPreview coupon={coupon} />
      <Amount title={I18n.t("cart_subtotal")} sum={invoice.subtotal} />
      <Amount
        isSaving
        title={I18n.t("cart_coupon_discount", { code: coupon?.code ?? "" })}
        sum={invoice.discountCoupon}
      />
      {Object.values(CartInvoiceEntryTypes).map((type) => {
        // Worked out for each type before it is known whether the row is shown, because
        // isEntryShown decides by the result.
        const entry = getInvoiceEntryInfo(type, fees);
        // Reads the entry of its own pass through the list, so a tap opens the fee and details of
        // the row it belongs to.
        const explain = () =>
          void navigator?.showOverlay({
            screen: "zarn.ShippingFeeDetailsScreen",
            passProps: {
              shippingFee: entry.fee,
              items: props.items,
              shippingFeeGroupDetails: entry.details,
              title: entry.detailsTitle,
            },
          });
        return isEntryShown(type, entry) ? (
          <InvoiceEntry
            key={type}
            entry={entry}
            navigator={navigator}
            place="checkout"
            showsBadge={isCheckout}
            onShowDetails={explain}
          />
        ) : null;
      })}
      <Amount title={I18n.t(isCash ? "summary_cash_fee" : "fee_payment")} sum={invoice.feePayment} />
      <Amount title={I18n.t("donation")} sum={invoice.donation} />
      <Amount isSaving title={I18n.t("zarn_credits")} sum={invoice.discountCredit} />
      <View style={[styles.row, styles.totalRow]}>
        <View style={styles.total}>
          <Text style={styles.totalText}>{I18n.t("cart_total")}</Text>
          <VATMessage />
        </View>
        <Price price={invoice.total} style={styles.totalText} />
      </View>
      <Amount title={I18n.t("cart_coupon_cashback")} sum={invoice.cashbackCoupon} />
      {navigator ? (
        <SummaryNote
          icon={ThemeManager.icons.ccZarn()}
          text={props.cobrandCashbackMessage}
          navigator={navigator}
        />
      ) : null}
    </View>
  );
}
