/*
 * Shows a bar for a filled cart, in the daily marketplace only. With a payment method and an
 * address it leads to the cart; without a payment method, and with an experience other than
 * manual, it asks for one. Both bars read the cart from the store and decide for themselves
 * whether to appear. They exclude each other because the first needs `dailySelectedPaymentMethod`
 * and the second needs it to be absent.
 */
import { View } from "react-native";
import { CartActions } from "../../src/cart/CartActions";
import { getFormattedPrice } from "../../src/i18n/getFormattedPrice";
import { I18n } from "../../src/i18n/I18n";
import { Image } from "../../src/kit/Image";
import { Price } from "../../src/kit/Price";
import { Text } from "../../src/kit/Text";
import { Touchable } from "../../src/kit/Touchable";
import { EventEmitter } from "../../src/links/EventEmitter";
import { Marketplace } from "../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { PaymentCardActions } from "../../src/payment/PaymentCardActions";
import { useAppDispatch, useAppSelector } from "../../src/store/AppHooks";
import { DailyExperiences } from "../../src/store/DailyExperiences";
import { StyleSheet } from "../../src/theme/StyleSheet";
import { ThemeManager } from "../../src/theme/ThemeManager";
import { hasAddress } from "./first/cart/hasAddress";
import { showPaymentMethods } from "./first/payment/showPaymentMethods";

interface Props {
  navigator: ScreenNavigator;
}

/** What the first generation keeps in view while its customers fill the cart. One of the two shows at most. */
export const DailyStickyBars = ({ navigator }: Props) =>
  Marketplace.isDaily() ? (
    <>
      <DailyStickyCart />
      <DailyStickyPaymentMethod navigator={navigator} />
    </>
  ) : null;

/**
 * Goes through the deep link handler and not a navigator, which is why `DailyStickyCart` takes no
 * props.
 */
const goToCart = () => EventEmitter.handleDeepLink({ link: "/cart", payload: "inAppDeepLink" });

/** The way to a cart that is ready to be ordered. */
function DailyStickyCart() {
  const count = useAppSelector(({ cart }) => cart.count);
  // `??` moves on only from null or undefined, so a taxable total of 0 is shown as 0 even if
  // `total` is 50. Without an invoice the sum is 0.
  const total = useAppSelector(({ cart }) => cart.invoice?.taxableTotal ?? cart.invoice?.total ?? 0);
  // Worked out inside the selector, so that the bar sees only a boolean and isn't rendered again
  // through it by other changes of the cart.
  const isReady = useAppSelector(({ cart }) => Boolean(cart.dailySelectedPaymentMethod) && hasAddress(cart));
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // A cart that is ready but empty, or has no count yet, shows nothing.
  if (!isReady || !count) return null;
  return (
    <Touchable accessibilityLabel={undefined} onPress={goToCart} style={styles.cart}>
      <Image source={ThemeManager.icons.dailyCartCheckout()} style={styles.cartIcon} />
      <Text style={styles.cartText}>
        {I18n.t("daily_cart_checkout", { count, price: getFormattedPrice(total, currency) })}
      </Text>
    </Touchable>
  );
}

/** The shop orders by itself, and doesn't know yet how that is paid. */
function DailyStickyPaymentMethod({ navigator }: Props) {
  const dispatch = useAppDispatch();
  // Takes the cart as a whole, so this bar renders again with each new cart object, unlike the
  // narrow selectors of the other one.
  const { count, invoice, dailySelectedPaymentMethod, dailyExperience } = useAppSelector(({ cart }) => cart);
  // A missing experience counts as manual, so the warning waits until the cart names another one.
  const isManual = !dailyExperience || dailyExperience === DailyExperiences.MANUAL_CHECKOUT;
  // A manual cart without a payment method therefore gets neither of the two bars.
  if (!count || dailySelectedPaymentMethod || isManual) return null;
  const onAddPaymentMethod = () =>
    showPaymentMethods(navigator, () => {
      // The bar hides once the store's cart has a payment method, so after the card state is
      // cleared the cart is asked for again.
      dispatch(PaymentCardActions.clear());
      dispatch(CartActions.getCartData());
    });
  const { dailyArrowBlack, dailyCartError } = ThemeManager.icons;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onAddPaymentMethod} style={styles.warning}>
      <View style={styles.texts}>
        <Text style={styles.sum}>
          <Price price={invoice?.taxableTotal ?? invoice?.total} style={styles.sum} /> (
          {I18n.t("item", { count })})
        </Text>
        <View style={styles.line}>
          <Image source={dailyCartError()} style={styles.error} />
          <Text numberOfLines={1} style={styles.missing}>
            {I18n.t("add_payment_method")}
          </Text>
        </View>
      </View>
      <Image source={dailyArrowBlack()} style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cart: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$accentColor",
  },
  cartIcon: { width: 30, height: 30 },
  cartText: { flex: 1, fontSize: 15, fontWeight: "bold", color: "$whiteColor" },
  warning: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    paddingHorizontal: "$edgeSpacing",
    borderTopWidth: 1,
    borderColor: "$orangeColor",
    backgroundColor: "$lightOrangeColor",
  },
  texts: { flex: 1, gap: 3 },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  sum: { fontSize: 15, fontWeight: "bold" },
  error: { width: 14, height: 14 },
  missing: { flexShrink: 1, fontSize: 13 },
  arrow: { width: 14, height: 14 },
});
