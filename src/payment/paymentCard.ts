/*
 * Keeps the customer's saved cards in the store, with the selected one and what the checkout needs
 * for it. Request actions only set the loading state here; the saga talks to the server and comes
 * back with a success or failure action, and a success replaces the whole list. Loading the list
 * and creating a card have their own flag and message, so a refused new card doesn't turn the list
 * into an error.
 */
import type { UnknownAction } from "redux";
import { StoreActionTypes } from "../store/StoreActions";
import { ScreenState } from "../store/states";
import { type PaymentCardActions, PaymentCardActionTypes as Types } from "./PaymentCardActions";
import type { SavedPaymentCard } from "./SavedPaymentCard";

export interface PaymentCardState {
  cards: readonly SavedPaymentCard[];
  hasGroceryApplePaySubscription: boolean;
  /**
   * Kept apart from `cards`: replacing the list by a load, a delete or a change of default doesn't
   * touch it.
   */
  selectedPaymentCardId: string | null;
  /** Of the last load of the cards. */
  screenState: ScreenState;
  /** Why the cards couldn't be loaded. */
  message: string;
  isCreateNewCardLoading: boolean;
  /** Why a new card was refused. */
  createNewCardMessage: string;
  /** Typed for the selected card; held for as long as the checkout needs it. */
  cvv: string;
  emiPlanId: string | number | null;
}

/**
 * Merges this slice into the app's state type, so that `state.paymentCard` is typed wherever
 * AppState is used.
 */
declare module "../store/AppState" {
  interface AppState {
    paymentCard: PaymentCardState;
  }
}

/**
 * The union of what the creators return, so a new creator joins it by itself and the switch below
 * can narrow by `type`.
 */
type Action = ReturnType<(typeof PaymentCardActions)[keyof typeof PaymentCardActions]>;

const initialState: PaymentCardState = {
  cards: [],
  hasGroceryApplePaySubscription: false,
  selectedPaymentCardId: null,
  screenState: ScreenState.DEFAULT,
  message: "",
  isCreateNewCardLoading: false,
  createNewCardMessage: "",
  cvv: "",
  emiPlanId: null,
};

/** The code that was typed belongs to one card. */
const selecting = ({ selectedPaymentCardId, cvv }: PaymentCardState, id: string | null) => ({
  selectedPaymentCardId: id,
  cvv: id === selectedPaymentCardId ? cvv : initialState.cvv,
});

export function paymentCardReducer(state = initialState, unknownAction: UnknownAction): PaymentCardState {
  // Handled before the cast, because this action belongs to the store and not to the creators
  // behind `Action`.
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  const action = unknownAction as Action;
  switch (action.type) {
    case Types.PAYMENT_CARDS_GET:
    case Types.GROCERY_PAYMENT_CARDS_GET:
      return { ...state, screenState: ScreenState.LOADING, message: "" };
    case Types.PAYMENT_CARDS_GET_SUCCESS:
      return { ...state, screenState: ScreenState.SUCCESS, message: "", cards: action.cards };
    case Types.PAYMENT_CARDS_GET_FAILURE:
      return { ...state, screenState: ScreenState.ERROR, message: action.message };
    // Unlike the plain load, this one also brings the Apple Pay flag; after
    // PAYMENT_CARDS_GET_SUCCESS the flag stays as it was.
    case Types.GROCERY_PAYMENT_CARDS_GET_SUCCESS: {
      const { cards, hasGroceryApplePaySubscription } = action;
      return {
        ...state,
        screenState: ScreenState.SUCCESS,
        message: "",
        cards,
        hasGroceryApplePaySubscription,
      };
    }
    // Shares the list's loading state. The saga sends the success action even after a failure, so
    // no failure case is needed to get out of LOADING.
    case Types.GROCERY_APPLE_PAY_DELETE:
      return { ...state, screenState: ScreenState.LOADING };
    case Types.GROCERY_APPLE_PAY_DELETE_SUCCESS: {
      const { cards, hasGroceryApplePaySubscription } = action;
      return { ...state, screenState: ScreenState.SUCCESS, cards, hasGroceryApplePaySubscription };
    }

    case Types.PAYMENT_CARD_CREATE:
      return { ...state, isCreateNewCardLoading: true, createNewCardMessage: "" };
    // `selecting` reads the state from before the action: with card "1" selected and "123" typed,
    // creating "2" selects "2" and empties the code.
    case Types.PAYMENT_CARD_CREATE_SUCCESS:
      return {
        ...state,
        isCreateNewCardLoading: false,
        createNewCardMessage: "",
        cards: action.cards,
        ...selecting(state, action.idCreated),
      };
    case Types.PAYMENT_CARD_CREATE_FAILURE:
      return { ...state, isCreateNewCardLoading: false, createNewCardMessage: action.message };
    // These have no loading state: whoever asked learns of the end by the action's `onDone`.
    case Types.PAYMENT_CARD_DELETE_SUCCESS:
    case Types.PAYMENT_CARD_SET_AS_DEFAULT_SUCCESS:
      return { ...state, cards: action.cards };

    case Types.PAYMENT_CARD_SET_SELECTED:
      return { ...state, ...selecting(state, action.id) };
    case Types.PAYMENT_CARD_SET_CVV:
      return { ...state, cvv: action.cvv };
    case Types.PAYMENT_CARD_CLEAR_CVV:
      return { ...state, cvv: initialState.cvv };
    case Types.PAYMENT_CARD_SET_EMI_PLAN:
      return { ...state, emiPlanId: action.emiPlanId };
    case Types.PAYMENT_CARD_CLEAR_EMI_PLAN:
      return { ...state, emiPlanId: initialState.emiPlanId };
    // Clears what was reported, but keeps the cards, the selection and the typed code.
    case Types.PAYMENT_CARD_CLEAR_FEEDBACK_STATE:
      return { ...state, message: "", createNewCardMessage: "", isCreateNewCardLoading: false };
    case Types.PAYMENT_CARD_CLEAR:
      return initialState;
    // The same object goes back, so a comparison by reference sees no change.
    default:
      return state;
  }
}
