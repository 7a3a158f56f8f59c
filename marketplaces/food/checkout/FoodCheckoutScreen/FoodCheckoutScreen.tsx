/*
 * Puts the whole checkout on the screen: a list of parts that share one `checkout`, with the bar
 * that places the order below it. `useFoodCheckout` supplies the checkout, the placement and the
 * state, and that state decides what is seen. A payment being followed replaces everything with a
 * waiting view; otherwise `FeedbackView` chooses from `screenState`, and the error view takes its
 * title, button and link from the kind of request that failed.
 */
import { View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { I18n } from "../../../../src/i18n/I18n";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { LostOrder } from "../../../../src/ordering/LostOrder";
import { OrdersLink } from "../../../../src/ordering/OrdersLink";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { hasExpired } from "../../basketFailures";
import type { FoodCheckoutVisit } from "../FoodCheckout";
import { type RequestErrorType, requestErrorType } from "../FoodCheckoutState";
import { foodOrdersLink } from "../foodOrders";
import { PaymentWait } from "./PaymentWait";
import { PlaceOrderBar } from "./PlaceOrderBar";
import { parts } from "./parts";
import { useCheckoutList } from "./useCheckoutList";
import { useFoodCheckout } from "./useFoodCheckout";

export type FoodCheckoutScreenProps = ScreenProps & FoodCheckoutVisit;

/** After these the order may be there, and paid. */
const unsure: readonly (RequestErrorType | undefined)[] = [
  requestErrorType.GET_ORDER_FAILED,
  requestErrorType.ORDER_LOST,
  requestErrorType.PAYMENT_INTENT_UNKNOWN_STATE,
];

/** There the button only asks. */
const isAsking = (failure?: RequestErrorType) =>
  failure === requestErrorType.GET_ORDER_FAILED || failure === requestErrorType.ORDER_LOST;

/** Once somebody orders, what has failed is more than the loading of a page. */
function titleOf(failure?: RequestErrorType): string | undefined {
  // Undefined leaves the title to the error view.
  if (!failure || failure === requestErrorType.GET_CHECKOUT_FAILED) return undefined;
  // For example, `ORDER_LOST` gives the unsure title, while a failure not listed in `unsure` gives
  // the failed one.
  return I18n.t(unsure.includes(failure) ? "food_checkout_unsure" : "food_checkout_failed");
}

/** From a restaurant's basket to an order. */
export const FoodCheckoutScreen: ScreenComponent<FoodCheckoutVisit> = (props: FoodCheckoutScreenProps) => {
  // The hooks run before the early return below, so their order stays the same when the payment
  // wait comes and goes.
  const { checkout, placement, state } = useFoodCheckout(props);
  const list = useCheckoutList(checkout);
  // Both conditions count: loading outside a payment is left to `FeedbackView`, and a payment that
  // is no longer loading shows its outcome there.
  if (state.inPaymentFlow && state.screenState === ScreenState.LOADING) {
    return <PaymentWait checkout={checkout} />;
  }
  // Narrower than `unsure`: `PAYMENT_INTENT_UNKNOWN_STATE` gets the unsure title, but neither the
  // text for checking nor the link to the orders.
  const isOpen = isAsking(state.requestErrorType);
  // Expiry is tested first, so an expired basket offers the way back to the menu even if the
  // failure is also one that asks.
  const buttonText = hasExpired(state.error)
    ? I18n.t("food_checkout_back_to_menu")
    : isOpen
      ? I18n.t("payment_unconfirmed_check")
      : undefined;
  return (
    <FeedbackView
      state={state.screenState}
      errorView={{
        title: titleOf(state.requestErrorType),
        message: getDefaultApiError(state.error),
        buttonText,
        buttonAction: placement.buttonAction,
        renderChildren: isOpen ? () => <OrdersLink link={foodOrdersLink} /> : undefined,
      }}
      renderResolution={() => (
        <LostOrder
          buttonText={I18n.t("payment_unconfirmed_leave")}
          onGoToCart={() => void props.navigator.popToRoot()}
        />
      )}
    >
      {() => (
        <View style={styles.screen}>
          <CompoundFlatList
            {...list}
            isKeyboardAware
            disableVirtualization
            keyboardShouldPersistTaps="handled"
            compoundData={[section({ data: parts, renderItem: (Part) => <Part checkout={checkout} /> })]}
          />
          <PlaceOrderBar placement={placement} />
        </View>
      )}
    </FeedbackView>
  );
};
// A function, so the title is translated when the options are asked for and not when the module
// loads.
FoodCheckoutScreen.options = () => ({ topBar: { title: { text: I18n.t("food_checkout") } } });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$foodLightGray" },
});
