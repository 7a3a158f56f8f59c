/*
 * Renders the coupon field, the invoice rows, the total and the notes on cashback, instalments and
 * payment methods, all from the cart in the store. Each invoice row is described by
 * getInvoiceEntryInfo, and the same description serves again when its details are opened. Coupon
 * changes go out as store actions, so new amounts come back through the selector. The list reports
 * visibility through the ref, which counts the coupon centre's impression.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { VATMessage } from "../../kit/VATMessage";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { BankEmiPlanGroup } from "../../payment/BankEmiPlan";
import { EMITag } from "../../payment/EMITag";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { EMITagTypes } from "../../store/statuses";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import { CartActions } from "../CartActions";
import { CouponInput } from "../CouponInput";
import { CouponPreview } from "../CouponPreview";
import { showsNewerCoupons } from "../coupons";
import { InvoiceEntry } from "./InvoiceEntry";
import {
  type CartInvoiceEntryType,
  CartInvoiceEntryTypes,
  getInvoiceEntryInfo,
  isEntryShown,
} from "./invoiceEntries";
import { PaymentIcons } from "./PaymentIcons";
import { SummaryNote } from "./SummaryNote";
import { styles } from "./styles";

export interface CartSummaryProps {
  navigator: ScreenNavigator;
  /** Told by the list when the summary comes into view. */
  ref?: Ref<ViewableRow>;
}

/** What the cart comes to, and why. */
export function CartSummary({ navigator, ref }: CartSummaryProps) {
  const dispatch = useAppDispatch();
  const cart = useAppSelector((state) => state.cart);
  const emi = useAppSelector(({ settings }) => settings.emi);
  // Decides which of the tray's two coupon lists can bring up the offers button.
  const isNewCentre = useAppSelector(({ settings }) => showsNewerCoupons(settings.abTests));
  const { invoice, coupon, couponTray, items } = cart;
  // The default total of 0 is for the coupon field and the instalment tag, which get a number even
  // before there is an invoice. The total row reads the invoice itself, so a missing total is not
  // passed off as zero.
  const { subtotal, discountCoupon, cashbackCoupon, total = 0 } = invoice ?? {};
  // The server may send true instead of a list, meaning that plans exist without naming them. The
  // list is then empty, and the tag's condition further down tests for true separately.
  const emiPlans = Array.isArray(cart.emiPlans) ? present<BankEmiPlanGroup>(cart.emiPlans) : [];

  // A ref and not state: setting it needs no new render. It lasts as long as the summary stays
  // mounted, so a remount counts again.
  const isTrayTracked = useRef(false);
  const hasTray = [couponTray?.coupons, couponTray?.bankDiscounts].some((list) => present(list).length > 0);
  const coupons = isNewCentre ? couponTray?.couponsV2 : couponTray?.coupons;
  // Coupons of the chosen centre or a bank's offer are enough for the button. Raffles need to be
  // at least two: with one it stays away, with two it appears.
  const hasOffers =
    [coupons, couponTray?.bankDiscounts].some((list) => present<object>(list).length > 0) ||
    // The first raffle stands beside the button already.
    present(couponTray?.raffles).length > 1;
  // The handle is rebuilt when hasTray changes; otherwise it would go on using the value from the
  // first render and miss a tray that arrives later.
  useImperativeHandle(
    ref,
    () => ({
      onViewableChanged: (isVisible) => {
        // Skipping an empty tray leaves the flag unset, so an impression can still be counted once
        // there are offers and the row comes into view again.
        if (!isVisible || !hasTray || isTrayTracked.current) return;
        isTrayTracked.current = true;
        AnalyticsZAT.track("coupon_centre_impression", { pn: "page_cart" });
      },
    }),
    [hasTray],
  );

  // A breakdown takes precedence and opens its own overlay with the group's total, such as "AED
  // 4". Without one the older details screen gets the fee, the cart's items and the title.
  const openShippingFeeDetails = (type: CartInvoiceEntryType) => {
    const { fee, details, detailsTitle, breakdown, totalFees } = getInvoiceEntryInfo(type, cart);
    void navigator.showOverlay(
      breakdown
        ? { screen: "zarn.FeeBreakdownOverlayScreen", passProps: { feeAmount: totalFees, breakdown } }
        : {
            screen: "zarn.ShippingFeeDetailsScreen",
            passProps: { shippingFee: fee, items, shippingFeeGroupDetails: details, title: detailsTitle },
          },
    );
  };
  const { icons } = ThemeManager;

  // Amounts may be text, and "0.00" is truthy, so the discount and cashback rows test the
  // converted number. A discount of "1,000.00" is shown as −1000 above the total; cashback stays
  // positive and stands below it.
  return (
    <View>
      <CouponInput
        coupon={coupon}
        isLoading={cart.couponIsLoading}
        onApply={(code) => dispatch(CartActions.applyCartCoupon(code))}
        onRemove={() => dispatch(CartActions.removeCartCoupon())}
        couponTray={couponTray}
        showAvailableOffersButton={hasOffers}
        cartTotal={total}
        navigator={navigator}
      />
      <View style={styles.card}>
        <CouponPreview coupon={coupon} />
        <View style={styles.row}>
          <Text style={styles.text}>
            {I18n.t("cart_subtotal")}{" "}
            <Text style={styles.count}>({I18n.t("item", { count: cart.count ?? 0 })})</Text>
          </Text>
          <Price price={subtotal} style={styles.text} />
        </View>
        {amountOf(discountCoupon) ? (
          <View style={styles.row}>
            <Text style={styles.text}>{I18n.t("cart_coupon_discount", { code: coupon?.code ?? "" })}</Text>
            <Price price={-amountOf(discountCoupon)} style={styles.saving} />
          </View>
        ) : null}
        {Object.values(CartInvoiceEntryTypes).map((type) => {
          // Rows follow the order of CartInvoiceEntryTypes. The entry is worked out before
          // isEntryShown judges it, and the type serves as the key, so a row keeps its identity
          // when others appear or vanish.
          const entry = getInvoiceEntryInfo(type, cart);
          return isEntryShown(type, entry) ? (
            <InvoiceEntry
              key={type}
              entry={entry}
              navigator={navigator}
              onShowDetails={() => openShippingFeeDetails(type)}
            />
          ) : null;
        })}
        <View style={[styles.row, styles.totalRow]}>
          <View style={styles.total}>
            <Text style={styles.totalText}>{I18n.t("cart_total")}</Text>
            <VATMessage />
          </View>
          <Price price={invoice?.total} style={styles.totalText} />
        </View>
        {amountOf(cashbackCoupon) ? (
          <View style={styles.row}>
            <Text style={styles.text}>{I18n.t("cart_coupon_cashback")}</Text>
            <Price price={cashbackCoupon} style={styles.saving} />
          </View>
        ) : null}
        <SummaryNote icon={icons.cashbackIcon()} text={cart.cashbackMessage} navigator={navigator} />
        <SummaryNote icon={icons.ccZarn()} text={cart.cobrandCashbackMessage} navigator={navigator} />
        <SummaryNote icon={icons.collectionPoint()} text={cart.collectionMessage} navigator={navigator} />
        {cart.emiPlans === true || emiPlans.length > 0 ? (
          <EMITag
            emi={emi}
            emiPlans={emiPlans}
            navigator={navigator}
            price={total}
            type={EMITagTypes.CART}
            showLink
          />
        ) : null}
        <PaymentIcons methods={cart.payments} />
      </View>
    </View>
  );
}
