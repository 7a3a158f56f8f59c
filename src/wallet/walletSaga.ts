/*
 * Loads what the top-up form needs and follows a payment from the press to its end. Creating a
 * top-up and asking after one both go through `follow`, which joins the work under way for the
 * same owner and basket or starts it with `begin`, then waits for its end. While the work runs,
 * its callbacks dispatch screen states through `appStore`, being outside the saga; afterwards
 * `follow` turns the end into a state, an alert or a callback. `atWork` belongs to the module, so
 * work outlives the screen that asked for it.
 */
import { Alert } from "react-native";
import { all, call, put, type SagaReturnType, takeEvery } from "redux-saga/effects";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { type Keep, takeNewest } from "../api/takeNewest";
import { I18n } from "../i18n/I18n";
import type { OrderEnd, Visit } from "../ordering/OrderKind";
import { followOrder, forgetOrder, placeOrder } from "../ordering/placeOrder";
import { tellOrderEnd } from "../ordering/tellOrderEnd";
import { unsettledOrders } from "../ordering/unsettledOrders";
import { getSelectedPaymentCard } from "../payment/getSelectedPaymentCard";
import { PaymentCardActions } from "../payment/PaymentCardActions";
import { PaymentCardService } from "../payment/PaymentCardService";
import { ThreeDSecure } from "../payment/ThreeDSecure";
import { appStore } from "../store/appStore";
import { ScreenState } from "../store/states";
import { amountOf } from "../utils/amountOf";
import { present } from "../utils/present";
import { toAmount } from "../utils/toAmount";
import { withoutNulls } from "../utils/withoutNulls";
import { basketOf, numberOf, textsOf, topUpOrders } from "./topUpOrders";
import { WalletTopUpActionTypes as Types, WalletTopUpActions } from "./WalletTopUpActions";
import type { TopUpAmount, WalletTopUpStatusData } from "./WalletTopUpData";
import { WalletTopUpService } from "./WalletTopUpService";

type Request<Name extends keyof typeof WalletTopUpActions> = ReturnType<(typeof WalletTopUpActions)[Name]>;
type End = OrderEnd<WalletTopUpStatusData> | undefined;

/**
 * Both requests finish before anything is kept, so if one fails, just the failure reaches the
 * store.
 */
function* getData(_: Request<"getWalletTopUpData">, keep: Keep) {
  try {
    const amounts: SagaReturnType<typeof WalletTopUpService.getTopUpAmounts> = yield call(
      WalletTopUpService.getTopUpAmounts,
    );
    // `call` would run a bare method without its `this`; the arrow keeps it.
    const cards: SagaReturnType<typeof PaymentCardService.getPaymentCards> = yield call(() =>
      PaymentCardService.getPaymentCards(),
    );
    const list = withoutNulls(present(cards.data?.data));
    const { minAmount, maxAmount, ...offer } = withoutNulls(amounts.data) ?? {};
    const offered = present(offer.amounts);
    yield keep(PaymentCardActions.getPaymentCardsSuccess(list));
    yield keep(PaymentCardActions.setSelectedPaymentCard(getSelectedPaymentCard(list) ?? null));
    yield keep(WalletTopUpActions.setSelectedAmount(offered[0]));
    yield keep(
      WalletTopUpActions.getWalletTopUpDataSuccess(offered, toAmount(minAmount), toAmount(maxAmount)),
    );
  } catch (error) {
    yield keep(WalletTopUpActions.getWalletTopUpDataFailure(getDefaultApiError(error)));
  }
}

/** What is found sooner needs no words, in milliseconds. */
const SHORT_SEARCH = 3000;

type Callbacks = Pick<Request<"createTopUp">, "onSuccess" | "onThreeDSecure" | "isHere">;

interface Work {
  /** Who pressed last hears the end. */
  visitor: Callbacks;
  /**
   * The customer left the last 3-D Secure page; `follow` then asks before going on.
   */
  isPageClosed: boolean;
  /** Its answer was lost, and the server is asked what became of it. */
  isSought: boolean;
}
/** The top-ups on their way. Who asks for one once more waits for it. */
const atWork = new Map<string, Work & { end: Promise<End> }>();

const isSeen = ({ visitor }: Work) => visitor.isHere?.() ?? true;

/**
 * Starts the work and returns at once. `end` never rejects, as an error becomes a declined end.
 * The callbacks look up `work.visitor` when they run, so whoever joins later takes them over.
 */
function begin(amount: number, visitor: Callbacks, ask: (visit: Visit) => Promise<End>) {
  const work: Work = { visitor, isPageClosed: false, isSought: false };
  let notice: ReturnType<typeof setTimeout> | undefined;
  const show = (state: ScreenState) => {
    if (isSeen(work)) appStore.dispatch(WalletTopUpActions.setTopUpScreenState(state));
  };
  const visit: Visit = {
    basket: basketOf(amount),
    isHere: () => isSeen(work),
    onLost: () => {
      // If the order is found after 2 seconds, nothing is shown; if after 5, the notice has stood
      // for the last 2.
      notice = setTimeout(() => {
        work.isSought = true;
        show(ScreenState.RESOLUTION);
      }, SHORT_SEARCH);
    },
    openPage: async (page, topUpNumber) => {
      // Otherwise the timer could fire while the page is open and put the screen into RESOLUTION.
      clearTimeout(notice);
      work.isSought = false;
      show(ScreenState.RELOADING);
      const way = (await work.visitor.onThreeDSecure?.(page, topUpNumber)) ?? "left";
      work.isPageClosed = way === "left";
      return way;
    },
  };
  // Asking inside `then` turns even a synchronous throw into a declined end.
  const end = Promise.resolve()
    .then(() => ask(visit))
    .catch((error): End => ({ end: "declined", error }))
    .finally(() => clearTimeout(notice));
  return Object.assign(work, { end });
}

/** What holds for every payment; the rest that is said of open orders doesn't fit a top-up. */
const generalTexts = ["payment_unconfirmed_message", "common_something_went_wrong"];

/**
 * An open order's own message is kept only if it equals one of the general texts as translated
 * now.
 */
function messageOf(end: NonNullable<End>, amount: number): string {
  const isGeneral = end.end === "open" && generalTexts.some((text) => I18n.t(text) === end.message);
  return isGeneral ? end.message : textsOf(end, amount)[1];
}

/**
 * Two presses for the same amount share one `ask`, so the second doesn't pay again: both wait for
 * one promise, and only the second visitor hears its end.
 */
function* follow(
  requested: TopUpAmount,
  { onSuccess, onThreeDSecure, isHere }: Callbacks,
  ask: (amount: number, visit: Visit) => Promise<End>,
): Generator<unknown, void> {
  const amount = amountOf(requested);
  const visitor = { onSuccess, onThreeDSecure, isHere };
  const key = `${unsettledOrders.owner()}/${basketOf(amount)}`;
  const work = atWork.get(key) ?? begin(amount, visitor, (visit) => ask(amount, visit));
  work.visitor = visitor;
  atWork.set(key, work);
  // A joiner's press has set RELOADING, so a search already announced is shown again.
  if (work.isSought) yield put(WalletTopUpActions.setTopUpScreenState(ScreenState.RESOLUTION));
  const end = (yield work.end) as End;
  // Each waiter comes by here, and the work may already have been replaced by a newer one under
  // the same key, which must stay.
  if (atWork.get(key) === work) atWork.delete(key);
  if (work.visitor !== visitor || !isSeen(work)) return;
  const goOn = () => {
    const { orderNumber = "" } = end as { orderNumber?: string };
    appStore.dispatch(WalletTopUpActions.setTopUpScreenState(ScreenState.RELOADING));
    appStore.dispatch(
      WalletTopUpActions.getCreateTopUpStatus(orderNumber, onSuccess, onThreeDSecure, isHere),
    );
  };
  // Tested first, since the last branch would tell an open payment as a failure.
  if (work.isPageClosed && end?.end === "open") {
    const stay = () => appStore.dispatch(WalletTopUpActions.setTopUpScreenState(ScreenState.SUCCESS));
    ThreeDSecure.cancellationAlert(stay, goOn);
  } else if (end?.end === "placed") {
    if (end.isEarlier) Alert.alert(I18n.t("top_up_earlier_title"), I18n.t("top_up_earlier"));
    yield put(WalletTopUpActions.createTopUpSuccess());
    onSuccess?.(end.order);
  } else if (!end || end.isEarlier || end.end === "doubtful") {
    // SUCCESS only gives the form back here; it says nothing of the payment. An undefined end goes
    // no further than that.
    yield put(WalletTopUpActions.setTopUpScreenState(ScreenState.SUCCESS));
    const kind = topUpOrders(amount);
    if (end) tellOrderEnd(kind, end, { pay: goOn, giveUp: () => void forgetOrder(kind, basketOf(amount)) });
  } else {
    yield put(WalletTopUpActions.createTopUpFailure(messageOf(end, amount)));
  }
}

function* createTopUp({ data, ...callbacks }: Request<"createTopUp">) {
  yield* follow(data.requestedAmount, callbacks, (amount, visit) =>
    placeOrder(topUpOrders(amount), {
      ...visit,
      send: () => WalletTopUpService.createTopUp(data),
      numberOf,
      orderOf: (answer) => answer,
    }),
  );
}

/**
 * The action carries no amount, so the chosen one has to be still that of this top-up: it makes
 * the key under which `follow` looks for work.
 */
function* getCreateTopUpStatus({ topUpNumber, ...callbacks }: Request<"getCreateTopUpStatus">) {
  const selected = appStore.getState()?.walletTopUp.selectedAmount ?? 0;
  yield* follow(selected, callbacks, (amount, visit) =>
    followOrder(topUpOrders(amount), { ...visit, orderNumber: topUpNumber }),
  );
}

/**
 * Each press gets through `takeEvery`, since `follow` joins repeated ones itself.
 */
export function* walletSaga() {
  yield all([
    takeNewest(Types.WALLET_TOP_UP_GET_DATA, getData, [Types.WALLET_TOP_UP_CLEAR]),
    takeEvery(Types.WALLET_TOP_UP_CREATE, createTopUp),
    takeEvery(Types.WALLET_TOP_UP_GET_CREATE_STATUS, getCreateTopUpStatus),
  ]);
}
