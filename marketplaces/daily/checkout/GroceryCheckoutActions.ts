import type { BankAnswer } from "../../../src/payment/bankSteps";
import { names } from "../../../src/store/names";
import type { GroceryCartData } from "../GroceryCartData";
import type { GroceryPaymentMethodRequest, GroceryPaymentSubscriptionRequest } from "./GroceryCheckoutData";

export const GroceryCheckoutActionTypes = names(
  "GROCERY_CHECKOUT_PAYMENT_METHOD_SET",
  "GROCERY_CHECKOUT_PAYMENT_METHOD_SET_SUCCESS",
  "GROCERY_CHECKOUT_PAYMENT_METHOD_SET_FAILURE",
  "GROCERY_CHECKOUT_CREATE_PAYMENT_SUBSCRIPTION",
);

/** How a card, or Apple Pay, is registered for what the shop charges later. */
export interface PaymentSubscriptionConfig {
  paymentData: GroceryPaymentSubscriptionRequest;
  /** Gets the saved card's id; for Apple Pay there is none. */
  onSuccess: (cardId?: string) => void;
  /** Gets nothing where nobody says why, and an empty text where the customer has been told. */
  onFailure: (message?: string) => void;
  /** Shows the bank's page. */
  onThreeDSecure?: (page: string) => Promise<BankAnswer>;
}

const types = GroceryCheckoutActionTypes;

const succeeded = (cartData?: GroceryCartData) => ({
  type: types.GROCERY_CHECKOUT_PAYMENT_METHOD_SET_SUCCESS,
  cartData,
});
const failed = () => ({ type: types.GROCERY_CHECKOUT_PAYMENT_METHOD_SET_FAILURE });

export const GroceryCheckoutActions = {
  setPaymentMethod: (
    payload: GroceryPaymentMethodRequest,
    onSuccess?: () => void,
    onFailure?: (message: string) => void,
  ) => ({ type: types.GROCERY_CHECKOUT_PAYMENT_METHOD_SET, payload, onSuccess, onFailure }),
  setPaymentMethodSuccess: (cartData: GroceryCartData) => succeeded(cartData),
  setPaymentMethodFailure: failed,
  /** Leaves the cart as it is. */
  paymentMethodSetSuccess: () => succeeded(),
  paymentMethodSetFailure: failed,

  createPaymentSubscription: (config: PaymentSubscriptionConfig) => ({
    type: types.GROCERY_CHECKOUT_CREATE_PAYMENT_SUBSCRIPTION,
    config,
  }),
};
