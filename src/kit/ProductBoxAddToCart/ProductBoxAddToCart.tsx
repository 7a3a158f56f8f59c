/*
 * Shows how many of an offer are in the cart and changes that number, in one of three looks: an
 * add button at zero, a cart with its count, or an open row of minus, count and plus. A press goes
 * through useStepper to change, which dispatches the action built by cartChange and passes finish
 * along as its callback. The new quantity comes back through the store, so no count is kept in
 * local state here. finish also settles whether the row closes at once or after a while.
 */
import { type ReactNode, useEffect } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { useOpenForAWhile } from "../../basket/useOpenForAWhile";
import { useStepper } from "../../basket/useStepper";
import { cartBasket } from "../../cart/CartService";
import { I18n } from "../../i18n/I18n";
import { useAppSelector } from "../../store/AppHooks";
import type { AppState } from "../../store/AppState";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { Button } from "../Button";
import { HapticsView } from "../HapticsView";
import { Image } from "../Image";
import { Loader } from "../Loader";
import { Text } from "../Text";
import { cartChange } from "./cartChange";
import type { ProductBoxAddToCartProps } from "./ProductBoxAddToCartProps";
import { quantityOf } from "./quantityOf";
import { countOffset, styles } from "./styles";

const CLOSE_AFTER = 1200;

/** The cart in the corner of a tile: one press adds, the next opens plus and minus for a moment. */
export function ProductBoxAddToCart(props: ProductBoxAddToCartProps) {
  // With the offer code undefined or empty nothing is drawn. The check sits outside Stepper so
  // that its hooks run without a condition and its offerCode is a plain string.
  return props.offerCode ? <Stepper {...props} offerCode={props.offerCode} /> : null;
}

function Stepper(props: ProductBoxAddToCartProps & { offerCode: string }) {
  const { offerCode, quantityMin, navigator, themeColor, onATCDone } = props;
  const store = useStore<AppState>();
  // Reads the store at the moment of the call. finish runs after the request, when the quantity
  // captured by the render is out of date.
  const getQuantity = () => quantityOf(store.getState().cart.itemsMap[offerCode]);
  const quantity = useAppSelector(({ cart }) => quantityOf(cart.itemsMap[offerCode]));
  // The limit sits on the cart's line, so an offer that is not in the cart has none here. A limit
  // that amountOf turns into 0 reaches the stepper as undefined too, not as a ceiling of 0.
  const limit = useAppSelector(({ cart }) => cart.itemsMap[offerCode]?.quantityMax);
  const { isOpen, open, close, closeSoon } = useOpenForAWhile(CLOSE_AFTER);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the line changed on another screen
  useEffect(() => {
    // The quantity is a dependency only as a trigger: when it changes while this tile's screen is
    // hidden, the row closes instead of waiting open for the customer's return.
    if (!navigator.screenIsCurrentlyVisible()) close();
  }, [quantity, navigator]);

  const change = (wanted: number, onEnd: () => void) => {
    const before = getQuantity();
    // Taken before the dispatch, like the quantity above, so that finish can compare. A difference
    // is reported through onATCDone only if the cart had already loaded by then.
    const wasLoaded = store.getState().cart.screenState === ScreenState.SUCCESS;
    const finish = (isDone?: true) => {
      const now = getQuantity();
      // A question of the shop's counts as done as well, and changes nothing.
      if (isDone && wasLoaded && now !== before) onATCDone?.();
      // Only a removal that went through closes the row at once. If 0 was wanted but 1 is still in
      // the cart, or an add from 0 left it at 0, the row stays for a while.
      if (now === 0 && wanted === 0) close();
      else closeSoon();
      onEnd();
    };
    store.dispatch(cartChange(props, wanted, before, finish));
  };

  const stepper = useStepper({
    basket: cartBasket,
    line: offerCode,
    quantity,
    least: quantityMin,
    most: amountOf(limit) || undefined,
    // On the next turn, so that quick presses become one request.
    pause: 0,
    // What the cart says, and never what was merely asked for.
    isAhead: () => false,
    change,
  });
  const { count, isBusy: isLoading, isFull, isLast: isRemoval } = stepper;
  const add = () => {
    // The row opens before the request is made, so the loader and then the new count appear in it;
    // finish starts the closing later.
    open();
    stepper.add();
  };
  const take = () => {
    open();
    stepper.take();
  };

  const { icons, colors } = ThemeManager;
  // Comes last in the icons' style arrays, so a theme colour wins over the white there; null
  // leaves the earlier styles as they are.
  const tint = themeColor ? { tintColor: themeColor } : null;

  const side = (label: string, onPress: () => void, isDisabled: boolean, icon: ReactNode) => (
    <Button
      accessibilityLabel={label}
      onPress={onPress}
      disabled={isDisabled}
      style={[styles.side, isDisabled && styles.disabled]}
    >
      {icon}
    </Button>
  );

  // While a request runs, both sides are disabled and the loader takes the place of the count. On
  // the last step down the minus turns into a bin, with a label to match.
  if (isOpen) {
    return (
      <HapticsView style={styles.place}>
        <View style={styles.reach} onStartShouldSetResponder={() => true} />
        <View style={[styles.open, props.detailViewStyle]}>
          {side(
            I18n.t(isRemoval ? "cart_quantity_remove" : "quantity_less"),
            take,
            isLoading || count < 1,
            <Image
              source={isRemoval ? icons.trash() : icons.minus()}
              style={[styles.icon, styles.white, tint]}
            />,
          )}
          {isLoading ? (
            <Loader size={13} color={themeColor ?? colors.whiteColor()} />
          ) : (
            <Text style={[styles.count, themeColor ? { color: themeColor } : null]}>{count}</Text>
          )}
          {side(
            I18n.t("quantity_more"),
            add,
            isLoading || isFull,
            <Image
              source={isFull && count > 0 ? icons.quantityTickerDisabled() : icons.plus()}
              style={[isFull ? styles.smallIcon : styles.icon, styles.white, tint]}
            />,
          )}
        </View>
      </HapticsView>
    );
  }

  // Closed with something in the cart: a press here only opens the row and changes no quantity.
  if (count > 0) {
    return (
      <View style={styles.place}>
        <Button
          accessibilityLabel={I18n.t("cart_quantity_open", { count })}
          onPress={() => {
            // No request follows this press, so finish will not run to start the closing;
            // closeSoon has to be called here.
            open();
            closeSoon();
          }}
          disabled={isLoading}
          style={[styles.closed, styles.filled, props.closedNonZeroQuatityStyle]}
          childrenStyle={styles.inside}
        >
          <View style={styles.reach} />
          <Image source={icons.cartWithItemsPLPIcon()} style={[styles.cart, styles.white, tint]} />
          <Text style={[styles.badge, countOffset(count), themeColor ? { color: themeColor } : null]}>
            {count}
          </Text>
        </Button>
      </View>
    );
  }

  return (
    <HapticsView style={styles.place}>
      <Button
        accessibilityLabel={I18n.t("add_to_cart")}
        onPress={add}
        isLoading={isLoading}
        renderLoader={() => <Loader size={16} color={themeColor ?? colors.accentColor()} />}
        style={[styles.closed, props.closedZeroQuantityStyle]}
      >
        <View style={styles.reach} />
        <Image source={icons.addToCartPLPIcon()} style={[styles.icon, tint]} />
      </Button>
    </HapticsView>
  );
}
