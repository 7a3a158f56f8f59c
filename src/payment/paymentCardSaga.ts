/*
 * Carries out the requests for saved cards: each worker calls the service, puts the result for the
 * reducer and then runs the callbacks that came with the action. That order lets a callback read
 * the new state from the store. Loads run under `takeNewest`, changes under `takeUntil` with the
 * actions after which the cards belong to someone else. A delete or change of default whose answer
 * has no list is applied to the cards in the store instead.
 */
import { all, call, cancelled, put, type SagaReturnType, select } from "redux-saga/effects";
import { CustomerActionTypes } from "../account/CustomerActions";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { readList } from "../api/readList";
import { showGenericError } from "../api/showGenericError";
import { type Keep, takeNewest } from "../api/takeNewest";
import { ownerChanges, takeUntil } from "../api/takeUntil";
import type { AppState } from "../store/AppState";
import { withoutNulls } from "../utils/withoutNulls";
import { PaymentCardActions, PaymentCardActionTypes as Types } from "./PaymentCardActions";
import { type CardListResponse, PaymentCardService } from "./PaymentCardService";
import type { SavedPaymentCard } from "./SavedPaymentCard";
import { saveCard } from "./saveCard";

type Request<Name extends keyof typeof PaymentCardActions> = ReturnType<(typeof PaymentCardActions)[Name]>;

/**
 * Runs inside the `try` of `getCards`, so an answer without a body throws here and ends as a
 * failed load. Only a literal `true` counts as a subscription.
 */
const loadCards = ({ data }: { data: CardListResponse }) => ({
  cards: readList<SavedPaymentCard>(data?.data),
  hasApplePay: data.hasApplePaySubscription === true,
});

/**
 * Makes the worker for both loads. They ask the same service method and fail with the same action;
 * only the success action differs, and `stored` builds it.
 */
const getCards = (stored: (answer: ReturnType<typeof loadCards>) => Parameters<Keep>[0]) =>
  function* ({ onSuccess, onFailure }: Request<"getPaymentCards" | "getGroceryPaymentCards">, keep: Keep) {
    let answer: ReturnType<typeof loadCards>;
    try {
      const response: SagaReturnType<typeof PaymentCardService.getPaymentCards> = yield call(() =>
        PaymentCardService.getPaymentCards(),
      );
      answer = loadCards(response);
    } catch (error) {
      yield keep(PaymentCardActions.getPaymentCardsFailure(getDefaultApiError(error)));
      onFailure?.(error);
      return;
    }
    // Outside the `try`, so an error thrown by `onSuccess` isn't reported as a failed load. It
    // goes through `keep` instead of a plain `put`: when a sign-out overtakes the answer, the
    // cards stay empty although `onSuccess` still runs.
    yield keep(stored(answer));
    onSuccess?.(answer.cards);
  };

/**
 * Has three ends: success runs on to the last line, failure returns from the `catch`, and a
 * cancellation gets no further than the `finally`.
 */
function* createPaymentCard({ paymentCard, onSuccess, onFailure }: Request<"createPaymentCard">) {
  let idCreated: string;
  try {
    // `saveCard` throws when it can't tell the new card's id, so from here on there is one to
    // select.
    const answer: SagaReturnType<typeof saveCard> = yield call(saveCard, paymentCard);
    idCreated = answer.idCreated;
    // With a card just created, none listed says nothing.
    const cards = readList<SavedPaymentCard>(answer.data ?? undefined);
    yield put(PaymentCardActions.createPaymentCardSuccess(cards, idCreated));
  } catch (error) {
    yield put(PaymentCardActions.createPaymentCardFailure(getDefaultApiError(error)));
    onFailure?.(error);
    return;
  } finally {
    // The form that waits is only hidden while the customer signs in again.
    const isCancelled: boolean = yield cancelled();
    // After an ordinary end `cancelled()` gives false, so `onFailure` isn't called twice. After a
    // cancellation this is the only word the form gets, and `undefined` tells it that there is no
    // error to show.
    if (isCancelled) onFailure?.(undefined);
  }
  onSuccess?.(idCreated);
}

const cardsInStore = (state: AppState) => state.paymentCard.cards;

/** Some servers answer a change without the list: then the one on the screen is changed the same way. */
function* cardsAfter(
  ask: () => Promise<{ data: CardListResponse }>,
  change: (cards: readonly SavedPaymentCard[]) => readonly SavedPaymentCard[],
) {
  // The list is selected after the answer has come, not before the request, so `change` starts
  // from cards that include whatever was stored in the meantime.
  const { data }: { data: CardListResponse } = yield call(ask);
  const cards: readonly SavedPaymentCard[] = yield select(cardsInStore);
  // An empty array is a list too and empties the cards; `change` is used only where there is no
  // array at all.
  return Array.isArray(data?.data) ? withoutNulls(data.data) : change(cards);
}

function* deletePaymentCard({ id, onDone }: Request<"deletePaymentCard">) {
  try {
    // Deleting "1" from "1" and "2" with the answer `{}` leaves "2".
    const cards: readonly SavedPaymentCard[] = yield call(
      cardsAfter,
      () => PaymentCardService.deletePaymentCard(id),
      (old) => old.filter((card) => card.id !== id),
    );
    yield put(PaymentCardActions.deletePaymentCardSuccess(cards));
  } catch (error) {
    // The error is only shown, and the stored cards stay as they are. `onDone` follows in both
    // cases, so the row that waits is let go.
    showGenericError(getDefaultApiError(error));
  }
  onDone?.();
}

function* setPaymentCardAsDefault({ id, onDone }: Request<"setPaymentCardAsDefault">) {
  try {
    // Writes the flag on each card, not just the chosen one, so the former default loses it.
    const cards: readonly SavedPaymentCard[] = yield call(
      cardsAfter,
      () => PaymentCardService.setPaymentCardAsDefault(id),
      (old) => old.map((card) => ({ ...card, isDefault: card.id === id })),
    );
    yield put(PaymentCardActions.setPaymentCardAsDefaultSuccess(cards));
  } catch (error) {
    showGenericError(getDefaultApiError(error));
  }
  onDone?.();
}

function* deleteGroceryApplePaySubscription({ onDone }: Request<"deleteGroceryApplePaySubscription">) {
  // Taken before the request, as what to fall back on if it fails.
  const { cards, hasGroceryApplePaySubscription }: AppState["paymentCard"] = yield select(
    (state: AppState) => state.paymentCard,
  );
  // Starts as the present state and is replaced only once the answer has been read, so the `put`
  // below always has something to store.
  let after = { cards, isLeft: hasGroceryApplePaySubscription };
  try {
    const { data }: { data: CardListResponse } = yield call(
      PaymentCardService.deleteGroceryApplePaySubscription,
    );
    // A missing list keeps the cards, but a missing flag counts as no subscription: the answer
    // `{}` leaves the cards and turns the flag off.
    const left = Array.isArray(data?.data) ? withoutNulls(data.data) : cards;
    after = { cards: left, isLeft: data?.hasApplePaySubscription === true };
  } catch (error) {
    showGenericError(getDefaultApiError(error));
  }
  // Also after a failure, which leaves everything as it was: the screen waits for this.
  yield put(PaymentCardActions.deleteGroceryApplePaySubscriptionSuccess(after.cards, after.isLeft));
  onDone?.();
}

/** From here on the cards are somebody else's. */
const gone = [...ownerChanges, CustomerActionTypes.CUSTOMER_DELETE_ACCOUNT_SUCCESS];
/**
 * Clearing empties the slice; a load still under way would fill it again if its answer were stored
 * afterwards.
 */
const overtaking = [Types.PAYMENT_CARD_CLEAR, CustomerActionTypes.CUSTOMER_DELETE_ACCOUNT_SUCCESS];

/**
 * Starts the watchers side by side, so a slow load doesn't hold up a delete.
 */
export function* paymentCardSaga() {
  yield all([
    takeNewest(
      Types.PAYMENT_CARDS_GET,
      getCards(({ cards }) => PaymentCardActions.getPaymentCardsSuccess(cards)),
      overtaking,
    ),
    takeNewest(
      Types.GROCERY_PAYMENT_CARDS_GET,
      getCards(({ cards, hasApplePay }) =>
        PaymentCardActions.getGroceryPaymentCardsSuccess(cards, hasApplePay),
      ),
      overtaking,
    ),
    takeUntil(gone, Types.PAYMENT_CARD_CREATE, createPaymentCard),
    takeUntil(gone, Types.PAYMENT_CARD_DELETE, deletePaymentCard),
    takeUntil(gone, Types.PAYMENT_CARD_SET_AS_DEFAULT, setPaymentCardAsDefault),
    takeUntil(gone, Types.GROCERY_APPLE_PAY_DELETE, deleteGroceryApplePaySubscription),
  ]);
}
