/*
 * Picks what the cart screen shows from the cart's state in the store: skeleton, error, a question
 * from the server, the lines or the empty cart. FeedbackView makes the choice from the state it is
 * given, and this component supplies a view for each case.
 */
import { FeedbackView } from "../../kit/FeedbackView";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { isCartFilled } from "../cart";
import { CartResolution } from "./CartResolution";
import { CartSkeleton } from "./CartSkeleton";
import { EmptyCart } from "./EmptyCart";
import { FilledCart } from "./FilledCart";
import type { useCartScreen } from "./useCartScreen";

/**
 * Takes in whatever useCartScreen returns, so a field added there reaches FilledCart and EmptyCart
 * through the spread props.
 */
export interface CartBodyProps extends ReturnType<typeof useCartScreen> {
  navigator: ScreenNavigator;
  onCheckout: () => void;
}

/** The cart in whatever state it is. */
export function CartBody(props: CartBodyProps) {
  const { navigator, load, onCheckout } = props;
  const screenState = useAppSelector(({ cart }) => cart.screenState);
  const message = useAppSelector(({ cart }) => cart.message);
  const isFilled = useAppSelector(({ cart }) => isCartFilled(cart));
  // Before the first answer nobody knows whether it is empty.
  const first = isFilled ? ScreenState.SUCCESS : ScreenState.LOADING;
  // Only DEFAULT is replaced: with goods already in the store it becomes SUCCESS and they are
  // drawn at once, otherwise LOADING.
  const state = screenState === ScreenState.DEFAULT ? first : screenState;
  return (
    <FeedbackView
      state={state}
      offsetHeader="statusbar"
      errorView={{ message, buttonAction: () => load() }}
      renderLoader={() => <CartSkeleton />}
      renderResolution={() => <CartResolution navigator={navigator} load={load} onCheckout={onCheckout} />}
    >
      {() => (isFilled ? <FilledCart {...props} /> : <EmptyCart {...props} />)}
    </FeedbackView>
  );
}
