/*
 * Keeps the bottom of the cart: the coupons passed as children, and below them either an apply
 * button or the checkout bar. Which of the two shows depends on `coupon.entry.isActive`, so the
 * field and this footer have to work on the same entry. The checkout bar reads the totals and the
 * mode from the store, and its press goes through `InitUtil` before the checkout screen is pushed.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { Animated, View } from "react-native";
import { InitUtil } from "../../../../src/account/InitUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { PriceDiscounted } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useTotalAnnouncement } from "../../../../src/ordering/useTotalAnnouncement";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { isAutoCheckout } from "../../isAutoCheckout";
import { GroceryButton } from "../../ScreenFooter";
import type { Coupon } from "./useCoupon";

interface Props {
  navigator: ScreenNavigator;
  coupon: Coupon;
  /** The coupons. */
  children?: ReactNode;
}

/** Coupons, and the way on. While a code is typed, that is what the button is for. */
export function CartFooter({ navigator, coupon, children }: Props) {
  // The text is trimmed both for the check and for the call: two spaces leave the button disabled,
  // and " old " is applied as "old".
  const { isActive, setActive, text } = coupon.entry;
  return (
    <View style={styles.footer}>
      {children}
      <Appearing key={String(isActive)}>
        {isActive ? (
          // It stays while a keyboard's focus is on it.
          <View onFocus={() => setActive(true)} onBlur={() => setActive(false)}>
            <GroceryButton
              title={I18n.t("grocery_coupon_screen_apply")}
              disabled={text.trim() === ""}
              onPress={() => {
                coupon.applyCoupon(text.trim());
                // Gives the place back to the checkout bar, which is disabled for as long as the
                // coupon is loading, so no checkout starts from it meanwhile.
                setActive(false);
              }}
              style={styles.apply}
            />
          </View>
        ) : (
          <CheckoutBar navigator={navigator} isDisabled={coupon.isLoading} />
        )}
      </Appearing>
    </View>
  );
}

/**
 * Fades its children in over 100 ms when mounted. The parent's `key` is what restarts it: when
 * `isActive` flips, React mounts a new instance with opacity 0. Without that key the swap would
 * come with no fade.
 */
function Appearing({ children }: { children: ReactNode }) {
  // The ref keeps one value for the life of the instance. A new one on each render would set the
  // opacity back to 0 and run the effect again.
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 100, useNativeDriver: true }).start();
  }, [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}

/** Sign-in, address and phone come first. */
function goToCheckoutScreen(navigator: ScreenNavigator): void {
  // Each press makes its own `proceed`, so it is `oneAtATime` that keeps two quick presses from
  // pushing two checkouts.
  const proceed = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.GroceryCheckoutScreen",
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  // The callback in the middle is this whole function and not `proceed`, so calling it goes
  // through the requirements again instead of straight to the checkout.
  InitUtil.handleRequiredInfo(navigator, () => goToCheckoutScreen(navigator), proceed);
}

function CheckoutBar({ navigator, isDisabled }: { navigator: ScreenNavigator; isDisabled: boolean }) {
  // A missing or zero subtotal leaves the total blank, but the button stays.
  const subtotal = useAppSelector(({ groceryCart }) => groceryCart.cartData.orderSubtotal);
  const reduced = useAppSelector(({ groceryCart }) => groceryCart.cartData.orderSubtotalWithDiscount);
  const isAuto = useAppSelector(({ groceryCart }) => isAutoCheckout(groceryCart.cartData.checkoutMode));
  // Passes the reduced subtotal where there is one. `??` lets a reduced amount of 0 through: with
  // 50 and 0 the hook gets 0, where `||` would give it 50.
  useTotalAnnouncement(reduced ?? subtotal);
  return (
    <View style={styles.bar}>
      <View style={styles.total}>
        {subtotal ? (
          <>
            <Text allowFontScaling style={styles.note}>
              {I18n.t("grocery_cart_total_price_note")}
            </Text>
            <PriceDiscounted allowFontScaling price={subtotal} salePrice={reduced} showDiscountInline />
          </>
        ) : null}
      </View>
      <Button
        title={I18n.t(isAuto ? "grocery_review_order" : "grocery_cart_checkout")}
        disabled={isDisabled}
        onPress={() => goToCheckoutScreen(navigator)}
        renderAfter={() => <Image source={ThemeManager.icons.groceryArrowRightLong()} style={styles.arrow} />}
        style={[styles.checkout, isDisabled && styles.disabled]}
        textStyle={styles.checkoutText}
      />
    </View>
  );
}

/**
 * On a shared line `total` takes 99 parts of the spare width and `checkout` one, so with 100
 * points to spare the button grows by 1. Alone on a wrapped line, the button's own flexGrow takes
 * all the spare width.
 */
const styles = StyleSheet.create({
  footer: {
    gap: 12,
    paddingTop: 12,
    paddingBottom: 12,
    borderTopWidth: 1,
    borderTopColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  /** Large letters put the button on a line of its own, which it then fills. */
  bar: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 12,
    rowGap: 8,
    paddingHorizontal: "$edgeSpacing",
  },
  total: { flexGrow: 99, maxWidth: "100%", gap: 2 },
  note: { fontSize: 12, color: "$steelColor" },
  checkout: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 20,
    borderRadius: 8,
    backgroundColor: "$accentColor",
  },
  disabled: { opacity: 0.4 },
  checkoutText: { fontSize: 15, fontWeight: "bold", color: "$whiteColor" },
  arrow: { width: 18, height: 18, tintColor: "$whiteColor" },
  apply: { marginHorizontal: "$edgeSpacing" },
});
