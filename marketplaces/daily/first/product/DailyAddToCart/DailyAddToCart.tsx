/*
 * Draws a plus button that widens into a stepper, and turns its presses into cart changes. Presses
 * go to useStepper, which calls `change` with the wanted amount; `change` dispatches to the store,
 * and the new quantity comes back through the selectors. Whether the control is open is kept apart
 * from the amount, in useOpenForAWhile, so a closed control can still show how many the cart
 * holds. The tile hears of opening and closing through an effect.
 */
import { memo, useEffect, useRef } from "react";
import { type Animated, type StyleProp, View, type ViewStyle } from "react-native";
import { useStore } from "react-redux";
import { InitUtil } from "../../../../../src/account/InitUtil";
import { Analytics } from "../../../../../src/analytics/Analytics";
import { Recommendation } from "../../../../../src/analytics/Recommendation";
import { useOpenForAWhile } from "../../../../../src/basket/useOpenForAWhile";
import { useStepper } from "../../../../../src/basket/useStepper";
import { CartActions, type OnDone } from "../../../../../src/cart/CartActions";
import { cartBasket } from "../../../../../src/cart/CartService";
import { I18n } from "../../../../../src/i18n/I18n";
import { Loader } from "../../../../../src/kit/Loader";
import { quantityOf } from "../../../../../src/kit/ProductBoxAddToCart/quantityOf";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import type { AppStore } from "../../../../../src/store/appStore";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

export interface DailyAddToCartProps {
  offerCode: string;
  skuConfig?: string;
  price?: number;
  salePrice?: number | null;
  /**
   * Undefined means that the stock is unknown, which is not the same as 0: see how `most` is
   * worked out.
   */
  stock?: number;
  navigator: ScreenNavigator;
  isCompact?: boolean;
  recommendationToken?: string;
  /** The tile makes room while the stepper is open: it gives the motion that goes with that. */
  onAddToCartAnimationStart?: (change: {
    isOpenAnimation: boolean;
  }) => Animated.CompositeAnimation | undefined;
  style?: StyleProp<ViewStyle>;
}

/** How long presses are gathered before the server is asked, and the stepper stays open after its answer. */
const PAUSE = 500;
const CLOSE_AFTER = 2000;

/** The circles that the stepper is made of, and what stands in them. */
const large = { diameter: 36, font: 16 };
const compact = { diameter: 30, font: 14 };

/** How many of a grocery the first generation's cart holds, with plus and minus. */
export const DailyAddToCart = memo(function DailyAddToCart(props: DailyAddToCartProps) {
  const { offerCode, stock, navigator, isCompact, onAddToCartAnimationStart, style } = props;
  const store = useStore() as AppStore;
  const quantity = useAppSelector(({ cart }) => quantityOf(cart.itemsMap[offerCode]));
  // 0 while the cart has no such line, and then `most` falls back to the stock. A quantityMax of 6
  // wins over a stock of 3; without one, a stock of 0 gives 1, and an unknown stock leaves `most`
  // undefined.
  const cartMaxQuantity = useAppSelector(({ cart }) => cart.itemsMap[offerCode]?.quantityMax ?? 0);
  const opening = useOpenForAWhile(CLOSE_AFTER);

  // Sends the wanted amount as an absolute number, not as a difference; 0 deletes the line.
  // Tracking follows the dispatch without waiting for the answer: going from 0 to 2 is reported as
  // a first add of 2, from 2 to 3 not at all, and from 3 to 0 as a removal.
  const change = (wanted: number, onEnd: () => void) => {
    // Taken from the store and before the dispatch: the render's value may be old by the time the
    // gathered presses are sent, and the dispatch itself may change the line.
    const before = quantityOf(store.getState().cart.itemsMap[offerCode]);
    // The countdown to closing starts with the answer, so a slow request doesn't use up the time
    // the customer has to press again. onEnd then tells the stepper that this change is over.
    const onDone: OnDone = () => {
      opening.closeSoon();
      onEnd();
    };
    store.dispatch(
      wanted === 0
        ? CartActions.deleteCartItem(offerCode, onDone)
        : CartActions.setCartItemQuantity(offerCode, wanted, onDone),
    );
    if (wanted === 0) trackRemoval(props);
    else if (before === 0) trackFirst(props, wanted);
  };
  // Of what has sold out there may be none, and the server says so to who asks for one.
  const most = cartMaxQuantity || (stock === undefined ? stock : Math.max(1, stock));
  const stepper = useStepper({ basket: cartBasket, line: offerCode, quantity, most, pause: PAUSE, change });
  const { count, isBusy, isFull, isLast } = stepper;

  // Schedules no closing of its own: that is left to onDone.
  const add = () => {
    opening.open();
    stepper.add();
  };
  // With nothing in the cart, the press goes through handleRequiredInfo, which gets this function
  // and `add` as its callbacks. With 3 in a closed control, the press only opens it and the count
  // stays 3; the next one adds.
  const pressPlus = () => {
    if (count === 0) InitUtil.handleRequiredInfo(navigator, pressPlus, add);
    else if (opening.isOpen) add();
    else {
      // The first press only shows what there is to press.
      opening.open();
      // Nothing is sent on this path, so no onDone will come to close the stepper.
      opening.closeSoon();
    }
  };
  // A count of 0 shuts the stepper even while its time is still running, so taking the last one
  // away leaves just the plus.
  const isOpen = opening.isOpen && count > 0;
  // Starts with the first render's value, so mounting sets off no motion. The effect also runs
  // when the parent passes a new callback; comparing with the last value keeps that from starting
  // the motion again.
  const wasOpen = useRef(isOpen);
  useEffect(() => {
    if (wasOpen.current !== isOpen) onAddToCartAnimationStart?.({ isOpenAnimation: isOpen })?.start();
    wasOpen.current = isOpen;
  }, [isOpen, onAddToCartAnimationStart]);

  const { diameter, font } = isCompact ? compact : large;
  // Half the diameter as radius makes a circle: 36 gives 18. The open control is four diameters
  // wide, 144 for the large size and 120 for the compact one.
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  const text = { fontSize: font };
  // Stands between minus and plus while open, and inside the only button while closed.
  const inside = isBusy ? (
    <Loader size={font} color={ThemeManager.colors.accentColor()} />
  ) : (
    <Text accessibilityLiveRegion="polite" style={[styles.count, text]}>
      {count}
    </Text>
  );
  return (
    <View style={[styles.place, { width: 4 * diameter, height: diameter }, style]}>
      <View style={[styles.control, { borderRadius: diameter / 2 }, isOpen && styles.open]}>
        {isOpen ? (
          <>
            <Touchable
              accessibilityLabel={I18n.t(isLast ? "cart_quantity_remove" : "quantity_less")}
              disabled={isBusy}
              onPress={stepper.take}
              style={[styles.circle, circle]}
            >
              <Text style={[styles.sign, text]}>−</Text>
            </Touchable>
            <View style={[styles.middle, { height: diameter }]}>{inside}</View>
          </>
        ) : null}
        <Touchable
          accessibilityLabel={
            count === 0
              ? I18n.t("add_to_cart")
              : isOpen
                ? I18n.t(isFull ? "daily_max_quantity" : "quantity_more")
                : I18n.t("cart_quantity_open", { count })
          }
          disabled={isBusy || (isOpen && isFull)}
          onPress={pressPlus}
          style={[styles.circle, circle, count > 0 && !isOpen && styles.held]}
        >
          {count > 0 && !isOpen ? (
            inside
          ) : isBusy ? (
            <Loader size={font} color={ThemeManager.colors.whiteColor()} />
          ) : (
            <Text style={[styles.sign, text, isFull && styles.full]}>+</Text>
          )}
        </Touchable>
      </View>
    </View>
  );
});

function trackFirst(
  { offerCode, skuConfig, price, salePrice, recommendationToken }: DailyAddToCartProps,
  quantity: number,
) {
  // Shared by both trackers; the recommendation token is added for Recommendation alone.
  const event = { offerCode, skuConfig, eventLocation: Recommendation.EVENTS.PAGE_CATALOG };
  Analytics.trackAddToCart("cart", event, [{ skuConfig, price, salePrice, quantity }]);
  Recommendation.track(Recommendation.EVENTS.ADD_TO_CART, { ...event, recommendationToken });
}

function trackRemoval({ offerCode, skuConfig, price, salePrice }: DailyAddToCartProps) {
  const event = { offerCode, skuConfig };
  Analytics.trackRemoveFromCart("cart", event, [{ skuConfig, price, salePrice, quantity: 1 }]);
  Recommendation.track(Recommendation.EVENTS.REMOVE_FROM_CART, event);
}

/**
 * `place` is as wide as the open stepper even while closed. Its box-none lets touches beside the
 * button through to the tile beneath.
 */
const styles = StyleSheet.create({
  place: { position: "absolute", bottom: 0, end: 0, alignItems: "flex-end", pointerEvents: "box-none" },
  control: { flexDirection: "row", alignItems: "center" },
  open: { width: "100%", backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow(0.16) },
  circle: { alignItems: "center", justifyContent: "center", backgroundColor: "$accentColor" },
  held: { backgroundColor: "$lightGreenColor" },
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  sign: { fontWeight: "bold", color: "$whiteColor" },
  full: { opacity: 0.4 },
  count: { fontWeight: "bold" },
});
