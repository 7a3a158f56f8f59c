/*
 * Holds the state of the payment card form and adds it to AppState, so that state.paymentCard is
 * typed wherever AppState is used. The reducer comes from resettable, which gets the starting
 * values and the type of the clearing action.
 */
import { resettable } from "../store/resettable";
import { ScreenState } from "../store/states";
import { PaymentCardActionTypes } from "./PaymentCardActions";

export interface PaymentCardState {
  cards: readonly unknown[];
  hasGroceryApplePaySubscription: boolean;
  selectedPaymentCardId: string | null;
  screenState: ScreenState;
  message: string;
  isCreateNewCardLoading: boolean;
  createNewCardMessage: string;
  initialStateValues: { rememberCard: boolean };
  cvv: string;
  emiPlanId: string | null;
}

/**
 * This merges in the type only; the reducer still has to be mounted under the same key.
 */
declare module "../store/AppState" {
  interface AppState {
    paymentCard: PaymentCardState;
  }
}

export const paymentCardReducer = resettable<PaymentCardState>(
  {
    cards: [],
    hasGroceryApplePaySubscription: false,
    selectedPaymentCardId: null,
    screenState: ScreenState.DEFAULT,
    message: "",
    isCreateNewCardLoading: false,
    createNewCardMessage: "",
    initialStateValues: { rememberCard: true },
    cvv: "",
    emiPlanId: null,
  },
  undefined,
  PaymentCardActionTypes.PAYMENT_CARD_CLEAR,
);
