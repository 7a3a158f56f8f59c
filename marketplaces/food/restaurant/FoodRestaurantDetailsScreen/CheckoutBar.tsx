/*
 * Draws the foot of the menu from the restaurant and the checkout session. A closed restaurant
 * gets a message, a basket with at least one unit gets the button to checkout, and otherwise
 * nothing is drawn. In the basket the subtotal is held against the minimum order, and the result
 * decides the line above the button, its colours and whether it can be pressed. A timer also keeps
 * the button busy for a moment after it appears and after each press.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Price, PriceDiscounted } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { toAmount } from "../../../../src/utils/toAmount";
import { countUnits } from "../../countUnits";
import type { FoodCheckoutSessionData } from "../../FoodCheckoutSessionData";
import type { FoodRestaurantData } from "../../FoodRestaurantData";

interface CheckoutBarProps {
  restaurant: FoodRestaurantData;
  session: FoodCheckoutSessionData;
  onCheckout: () => void;
}

/** Whatever a press opens is there by then. */
const untilNextScreen = 1000;
/** The bar may come up under a finger that is still adding dishes. */
const untilFingerHasLeft = 400;
/** So much the menu leaves free at its end while there is no bar, whose coming then moves nothing. */
export const checkoutBarHeight = () => ThemeManager.metrics.safeAreaBottomSpacing() + 92;

/**
 * The minimum order comes before any nudge: while the basket is below it, the session's messages
 * are not shown.
 */
function StatusLine({
  isBelow,
  minOrder,
  session,
}: {
  isBelow: boolean;
  minOrder?: number;
  session: FoodCheckoutSessionData;
}) {
  const { nudgeMessage, nudgeSuccessMessage } = session.generated ?? {};
  if (isBelow) {
    return (
      <Text style={styles.status}>
        {I18n.t("food_min_order_value")} <Price price={minOrder} isCompact style={styles.status} />
      </Text>
    );
  }
  // The success message wins when both are there, and the same test turns the line green. An empty
  // text counts as no message.
  const message = nudgeSuccessMessage || nudgeMessage;
  return message ? (
    <Text style={[styles.status, nudgeSuccessMessage ? styles.success : null]}>{message}</Text>
  ) : null;
}

/** The foot of the menu: what is in the basket, or why the restaurant takes no orders. */
export function CheckoutBar(props: CheckoutBarProps) {
  const { restaurant, session } = props;
  // Compared with false, so a restaurant that doesn't say whether it takes orders counts as open.
  // The check comes first, and so a filled basket is hidden too while the restaurant is closed.
  if (restaurant.isAcceptingOrders === false) {
    return (
      <View style={styles.bar}>
        <Text style={styles.closed}>{restaurant.closeMsg || I18n.t("food_closed")}</Text>
      </View>
    );
  }
  // Basket is a component of its own so that its timer starts when the first unit arrives.
  // Emptying the basket unmounts it, and the next dish starts the rest anew.
  return countUnits(session.items) > 0 ? <Basket {...props} /> : null;
}

/** The way on to paying for what is in the basket. */
function Basket({ restaurant: { minOrder }, session, onCheckout }: CheckoutBarProps) {
  // How many milliseconds the button still rests; 0 means it is ready.
  const [restsFor, setRestsFor] = useState(untilFingerHasLeft);
  // Runs for each new length: 400 at the start becomes 0 after 400 ms, a press makes it 1000, and
  // that becomes 0 a second later. The cleanup stops the timer when the bar goes away first.
  useEffect(() => {
    if (restsFor === 0) return;
    const timer = setTimeout(() => setRestsFor(0), restsFor);
    return () => clearTimeout(timer);
  }, [restsFor]);

  // Stays undefined when there is no subtotal, which the next check needs to tell apart from a
  // real 0.
  const orderSubtotal = toAmount(session.orderSubtotal);
  const orderSubtotalDiscounted = amountOf(session.orderSubtotalDiscounted);
  // An unknown subtotal doesn't block the checkout. With a minimum of 50, a subtotal of 35 does
  // and one of 50 does not.
  const isBelow = orderSubtotal !== undefined && orderSubtotal < amountOf(minOrder);
  // A subtotal of 50 with 40 after discount sells at 40. A discounted amount of 0, or one of 50,
  // is no discount, and both prices passed below are then the full subtotal.
  const isDiscounted = orderSubtotalDiscounted > 0 && orderSubtotalDiscounted < amountOf(orderSubtotal);
  const textStyle = isBelow ? styles.disabledText : styles.text;
  return (
    <View style={styles.bar}>
      <StatusLine isBelow={isBelow} minOrder={minOrder} session={session} />
      <Touchable
        accessibilityLabel={undefined}
        disabled={isBelow}
        isBusy={restsFor > 0}
        onPress={() => {
          // Set before the call, so the button goes to rest whatever onCheckout does.
          setRestsFor(untilNextScreen);
          onCheckout();
        }}
        style={[styles.button, isBelow && styles.disabled]}
      >
        <View style={[styles.badge, isBelow && styles.disabledBadge]}>
          <Text style={[styles.count, isBelow && styles.disabledText]}>{countUnits(session.items)}</Text>
        </View>
        <Text style={[styles.title, textStyle]}>{I18n.t("food_checkout_button")}</Text>
        <PriceDiscounted
          price={orderSubtotal}
          salePrice={isDiscounted ? orderSubtotalDiscounted : orderSubtotal}
          isCompact
          salePriceStyle={[styles.price, textStyle]}
          priceStyle={textStyle}
        />
      </Touchable>
    </View>
  );
}

/**
 * The bar's paddings of 10 and the button's 52 make 72 above the safe area, which leaves 20 of the
 * 92 in checkoutBarHeight for the gap and the status line. Change these heights together.
 */
const styles = StyleSheet.create({
  bar: {
    gap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 10,
    paddingBottom: "$safeAreaBottomSpacing + 10",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.14),
  },
  closed: {
    paddingVertical: 8,
    textAlign: "center",
    fontSize: 15,
    fontWeight: "600",
    color: "$foodSlateGray",
  },
  status: { textAlign: "center", fontSize: 13, color: "$foodSlateGray" },
  success: { fontWeight: "600", color: "$foodGreen" },
  button: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: "$accentColor",
  },
  disabled: { backgroundColor: "$foodBrightGray" },
  badge: {
    minWidth: 26,
    height: 26,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 6,
    borderRadius: 13,
    backgroundColor: "$whiteColor",
  },
  disabledBadge: { backgroundColor: "$foodLightGray" },
  count: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  title: { flex: 1, fontSize: 16, fontWeight: "bold" },
  price: { fontSize: 16, fontWeight: "bold" },
  text: { color: "$whiteColor" },
  disabledText: { color: "$foodSlateGray" },
});
