/*
 * Builds the plain actions with which the app asks for changes to saved cards and reports their
 * results. A request carries what is needed and, often, callbacks; its success action carries the
 * card list that results. Others set or clear what is chosen while paying: the card, its security
 * code and the instalment plan. Nothing is fetched or stored here; that is up to whatever handles
 * the dispatched actions.
 */
import { names } from "../store/names";
import type { CardFormData, SavedPaymentCard } from "./SavedPaymentCard";

/**
 * The creators below read their types from this object, so a new action needs its name in this
 * list first.
 */
export const PaymentCardActionTypes = names(
  "GROCERY_PAYMENT_CARDS_GET",
  "GROCERY_PAYMENT_CARDS_GET_SUCCESS",
  "GROCERY_APPLE_PAY_DELETE",
  "GROCERY_APPLE_PAY_DELETE_SUCCESS",
  "PAYMENT_CARDS_GET",
  "PAYMENT_CARDS_GET_SUCCESS",
  "PAYMENT_CARDS_GET_FAILURE",
  "PAYMENT_CARD_SET_SELECTED",
  "PAYMENT_CARD_CREATE",
  "PAYMENT_CARD_CREATE_SUCCESS",
  "PAYMENT_CARD_CREATE_FAILURE",
  "PAYMENT_CARD_DELETE",
  "PAYMENT_CARD_DELETE_SUCCESS",
  "PAYMENT_CARD_SET_AS_DEFAULT",
  "PAYMENT_CARD_SET_AS_DEFAULT_SUCCESS",
  "PAYMENT_CARD_SET_CVV",
  "PAYMENT_CARD_CLEAR_CVV",
  "PAYMENT_CARD_SET_EMI_PLAN",
  "PAYMENT_CARD_CLEAR_EMI_PLAN",
  "PAYMENT_CARD_CLEAR_FEEDBACK_STATE",
  "PAYMENT_CARD_CLEAR",
);

type CardList = readonly SavedPaymentCard[];
type OnCards = (cards: CardList) => void;
type OnError = (error: unknown) => void;

const types = PaymentCardActionTypes;

export const PaymentCardActions = {
  // The callbacks travel inside the action itself. Functions don't survive JSON, so such an action
  // can't be written out and replayed whole.
  getPaymentCards: (onSuccess?: OnCards, onFailure?: OnError) => ({
    type: types.PAYMENT_CARDS_GET,
    onSuccess,
    onFailure,
  }),
  getPaymentCardsSuccess: (cards: CardList) => ({ type: types.PAYMENT_CARDS_GET_SUCCESS, cards }),
  getPaymentCardsFailure: (message: string) => ({ type: types.PAYMENT_CARDS_GET_FAILURE, message }),
  getGroceryPaymentCards: (onSuccess?: OnCards, onFailure?: OnError) => ({
    type: types.GROCERY_PAYMENT_CARDS_GET,
    onSuccess,
    onFailure,
  }),
  // Whether there is an Apple Pay subscription is told beside the list, as a flag of its own.
  getGroceryPaymentCardsSuccess: (cards: CardList, hasGroceryApplePaySubscription: boolean) => ({
    type: types.GROCERY_PAYMENT_CARDS_GET_SUCCESS,
    cards,
    hasGroceryApplePaySubscription,
  }),

  // Null stands for no card at all.
  setSelectedPaymentCard: (id: string | null) => ({ type: types.PAYMENT_CARD_SET_SELECTED, id }),
  // `PaymentCardFormScreen` waits for one of these two callbacks. A handler that called neither
  // would leave its form waiting for good.
  createPaymentCard: (
    paymentCard: CardFormData,
    onSuccess?: (idCreated: string) => void,
    onFailure?: OnError,
  ) => ({ type: types.PAYMENT_CARD_CREATE, paymentCard, onSuccess, onFailure }),
  // Carries the whole list, not just the new card, and `idCreated` says which of them is new: with
  // cards "1" and "2" and an `idCreated` of "2", it is the second.
  createPaymentCardSuccess: (cards: CardList, idCreated: string) => ({
    type: types.PAYMENT_CARD_CREATE_SUCCESS,
    cards,
    idCreated,
  }),
  createPaymentCardFailure: (message: string) => ({ type: types.PAYMENT_CARD_CREATE_FAILURE, message }),

  /** `onDone` comes after a failure too. */
  deletePaymentCard: (id: string, onDone?: () => void) => ({ type: types.PAYMENT_CARD_DELETE, id, onDone }),
  deletePaymentCardSuccess: (cards: CardList) => ({ type: types.PAYMENT_CARD_DELETE_SUCCESS, cards }),
  // Needs no id, unlike the deletion of a card: `PaymentCardRow` passes nothing but its callback.
  deleteGroceryApplePaySubscription: (onDone?: () => void) => ({
    type: types.GROCERY_APPLE_PAY_DELETE,
    onDone,
  }),
  deleteGroceryApplePaySubscriptionSuccess: (cards: CardList, hasGroceryApplePaySubscription: boolean) => ({
    type: types.GROCERY_APPLE_PAY_DELETE_SUCCESS,
    cards,
    hasGroceryApplePaySubscription,
  }),
  /** `onDone` comes after a failure too. */
  setPaymentCardAsDefault: (id: string, onDone?: () => void) => ({
    type: types.PAYMENT_CARD_SET_AS_DEFAULT,
    id,
    onDone,
  }),
  setPaymentCardAsDefaultSuccess: (cards: CardList) => ({
    type: types.PAYMENT_CARD_SET_AS_DEFAULT_SUCCESS,
    cards,
  }),

  // `PaymentCardRowSelect` dispatches this whenever its field changes and shows the stored value
  // again, so it also gets codes that are still incomplete.
  setCvv: (cvv: string) => ({ type: types.PAYMENT_CARD_SET_CVV, cvv }),
  clearCvv: () => ({ type: types.PAYMENT_CARD_CLEAR_CVV }),
  // The id may be a number or a string, and a strict comparison tells 1 from "1".
  setEmiPlan: (emiPlanId: string | number | null) => ({ type: types.PAYMENT_CARD_SET_EMI_PLAN, emiPlanId }),
  clearEmiPlan: () => ({ type: types.PAYMENT_CARD_CLEAR_EMI_PLAN }),
  /** Forgets the texts that a form or list has shown. */
  clearFeedbackState: () => ({ type: types.PAYMENT_CARD_CLEAR_FEEDBACK_STATE }),
  clear: () => ({ type: types.PAYMENT_CARD_CLEAR }),
};
