/*
 * Puts the cart screen together: the address bar on top, the list or its loading, error or
 * resolution view in the middle, and the payment bar beneath. `useDailyCart` supplies the actions,
 * such as `load` and `signIn`, while what is shown comes from the cart in the store. The state of
 * the daily order can override all this: a lost order replaces the whole screen, and an open one
 * covers it with a veil.
 */
import { useState } from "react";
import { View } from "react-native";
import { useEmptiedCart } from "../../../../../src/account/useEmptiedCart";
import { CartResolution } from "../../../../../src/cart/CartScreen/CartResolution";
import { isCartFilled } from "../../../../../src/cart/cart";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { Loader } from "../../../../../src/kit/Loader";
import { SnackBarAnimated } from "../../../../../src/kit/SnackBarAnimated";
import { TabBarItemIndex } from "../../../../../src/marketplace/TabBarItemIndex";
import { StillWhileCovered } from "../../../../../src/navigation/StillWhileCovered";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { LostOrder } from "../../../../../src/ordering/LostOrder";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { CustomerState, ScreenState } from "../../../../../src/store/states";
import { fill } from "../../../../../src/theme/fill";
import { DailyCartPayment } from "../../payment/DailyCartPayment";
import { DailyCartAddress } from "../DailyCartAddress";
import { CartList } from "./CartList";
import { styles } from "./styles";
import { type DailyCart, useDailyCart } from "./useDailyCart";

/** The cart of groceries' first generation, from which the order goes out. */
export const DailyCartScreen: ScreenComponent = ({ navigator, componentId }: ScreenProps) => {
  // Called outside `StillWhileCovered`, so the hook belongs to the screen itself, and the content
  // beneath gets its result as props.
  const cart = useDailyCart(navigator, componentId);
  return (
    <StillWhileCovered navigator={navigator}>
      <Content {...cart} />
    </StillWhileCovered>
  );
};

function Content(cart: DailyCart) {
  const { navigator, load } = cart;
  const [isScrollAtTop, setScrollAtTop] = useState(true);
  const screenState = useAppSelector((state) => state.cart.screenState);
  const isFilled = useAppSelector((state) => isCartFilled(state.cart));
  useEmptiedCart(!isFilled);
  const order = useAppSelector((state) => state.cart.dailyOrder);
  // Before the first answer there is nothing to keep in sight.
  const isKnown = useAppSelector((state) => state.cart.dailyExperience !== "");
  // A hook, so it has to stand above the early return for a lost order.
  const errorView = useErrorAction(cart);
  // `DEFAULT` is treated as success, so a cart already known is shown and not a loader.
  const state = screenState === ScreenState.DEFAULT ? ScreenState.SUCCESS : screenState;
  // The payment bar needs a known, filled cart. `LOADING` is not ruled out, so the bar stays in
  // place while such a cart is loaded again.
  const hasCart = isKnown && isFilled && state !== ScreenState.ERROR && state !== ScreenState.RESOLUTION;

  // Comes after all the hooks, whose order must not change between renders. From here the only way
  // on is to the home tab.
  if (order === "lost") {
    return (
      <LostOrder
        buttonText={I18n.t("CONTINUE_SHOPPING")}
        onGoToCart={() => navigator.switchToTab(TabBarItemIndex.HOME)}
      />
    );
  }
  // Until the cart is known, any state but an error is passed on as loading, even a success. The
  // veil comes last among the children, so it lies over the address, the list and the payment bar
  // while an order is open.
  return (
    <View style={styles.screen}>
      <DailyCartAddress navigator={navigator} shouldShowShadow={!isScrollAtTop} />
      <View style={styles.body}>
        <FeedbackView
          state={isKnown || state === ScreenState.ERROR ? state : ScreenState.LOADING}
          offsetHeader="none"
          errorView={errorView}
          renderResolution={() => (
            <CartResolution navigator={navigator} load={load} onCheckout={() => load()} />
          )}
        >
          {() => <CartList {...cart} isFilled={isFilled} onScrollAtTop={setScrollAtTop} />}
        </FeedbackView>
        <SnackBarAnimated />
      </View>
      {hasCart ? (
        <DailyCartPayment navigator={navigator} onSelectPaymentMethod={() => load(undefined, true)} />
      ) : null}
      {order === "open" ? (
        // What is being ordered stays as it is.
        <View style={[fill, styles.veil]}>
          <Loader />
        </View>
      ) : null}
    </View>
  );
}

/** A guest may only have to sign in; everybody else can try again. */
function useErrorAction({ load, signIn }: DailyCart) {
  const message = useAppSelector(({ cart }) => cart.message);
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  // The arrow function keeps the press event from arriving as the first argument of `load`, which
  // takes flags.
  if (isSignedIn) return { message, buttonAction: () => load() };
  // Any status other than `SIGNED_IN` ends here and is offered signing in instead of another try;
  // the cart's message is shown either way.
  return {
    title: I18n.t("daily_cart_sign_in"),
    message,
    buttonText: I18n.t("sign_in"),
    buttonAction: signIn,
  };
}
