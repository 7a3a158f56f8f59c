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
import { present } from "../utils/present";
import { withoutNulls } from "../utils/withoutNulls";
import { basketOf, numberOf, topUpOrders } from "./topUpOrders";
import { WalletTopUpActionTypes as Types, WalletTopUpActions } from "./WalletTopUpActions";
import type { WalletTopUpStatusData } from "./WalletTopUpData";
import { WalletTopUpService } from "./WalletTopUpService";

type Request<Name extends keyof typeof WalletTopUpActions> = ReturnType<(typeof WalletTopUpActions)[Name]>;
type End = OrderEnd<WalletTopUpStatusData> | undefined;

function* getData(_: Request<"getWalletTopUpData">, keep: Keep) {
  try {
    const amounts: SagaReturnType<typeof WalletTopUpService.getTopUpAmounts> = yield call(
      WalletTopUpService.getTopUpAmounts,
    );
    const cards: SagaReturnType<typeof PaymentCardService.getPaymentCards> = yield call(() =>
      PaymentCardService.getPaymentCards(),
    );
    const list = withoutNulls(present(cards.data?.data));
    const { minAmount, maxAmount, ...offer } = withoutNulls(amounts.data) ?? {};
    const offered = present(offer.amounts);
    yield keep(PaymentCardActions.getPaymentCardsSuccess(list));
    yield keep(PaymentCardActions.setSelectedPaymentCard(getSelectedPaymentCard(list) ?? null));
    yield keep(WalletTopUpActions.setSelectedAmount(offered[0]));
    yield keep(WalletTopUpActions.getWalletTopUpDataSuccess(offered, minAmount, maxAmount));
  } catch (error) {
    yield keep(WalletTopUpActions.getWalletTopUpDataFailure(getDefaultApiError(error)));
  }
}

/** What is found sooner needs no words, in milliseconds. */
const SHORT_SEARCH = 3000;

/** Counts the screens that were opened and closed: what an earlier one has begun is told by an alert. */
let visits = 0;

type Callbacks = Pick<Request<"createTopUp">, "onSuccess" | "onThreeDSecure">;

interface Work {
  end: Promise<End>;
  /** Who pressed last hears the end. */
  visitor: Callbacks & { isHere: () => boolean };
  isPageClosed: boolean;
  /** Its answer was lost, and the server is asked what became of it. */
  isSought: boolean;
}
/** The top-ups on their way. Who asks for one once more waits for it. */
const atWork = new Map<string, Work>();

function begin(amount: number, visitor: Work["visitor"], ask: (visit: Visit) => Promise<End>): Work {
  let notice: ReturnType<typeof setTimeout> | undefined;
  const show = (state: ScreenState) => {
    if (work.visitor.isHere()) appStore.dispatch(WalletTopUpActions.setTopUpScreenState(state));
  };
  const visit: Visit = {
    basket: basketOf(amount),
    isHere: () => work.visitor.isHere(),
    onLost: () => {
      notice = setTimeout(() => {
        work.isSought = true;
        show(ScreenState.RESOLUTION);
      }, SHORT_SEARCH);
    },
    openPage: async (page, topUpNumber) => {
      clearTimeout(notice);
      work.isSought = false;
      show(ScreenState.RELOADING);
      const way = (await work.visitor.onThreeDSecure?.(page, topUpNumber)) ?? "left";
      work.isPageClosed = way === "left";
      return way;
    },
  };
  const end = Promise.resolve()
    .then(() => ask(visit))
    .catch((error): End => ({ end: "declined", error }))
    .finally(() => clearTimeout(notice));
  const work: Work = { end, visitor, isPageClosed: false, isSought: false };
  return work;
}

function* follow(
  amount: number,
  { onSuccess, onThreeDSecure }: Callbacks,
  ask: (visit: Visit) => Promise<End>,
): Generator<unknown, void> {
  const visit = visits;
  const visitor = { onSuccess, onThreeDSecure, isHere: () => visit === visits };
  const key = `${unsettledOrders.owner()}/${basketOf(amount)}`;
  const work = atWork.get(key) ?? begin(amount, visitor, ask);
  work.visitor = visitor;
  atWork.set(key, work);
  if (work.isSought) yield put(WalletTopUpActions.setTopUpScreenState(ScreenState.RESOLUTION));
  const end = (yield work.end) as End;
  if (atWork.get(key) === work) atWork.delete(key);
  if (work.visitor !== visitor || !visitor.isHere()) return;
  if (work.isPageClosed && end?.end === "open") {
    const { orderNumber = "" } = end;
    const { setTopUpScreenState, getCreateTopUpStatus: askAgain } = WalletTopUpActions;
    ThreeDSecure.cancellationAlert(
      () => appStore.dispatch(setTopUpScreenState(ScreenState.SUCCESS)),
      () => appStore.dispatch(askAgain(orderNumber, onSuccess, onThreeDSecure)),
    );
    return;
  }
  if (end?.end === "placed") {
    if (end.isEarlier) Alert.alert(I18n.t("top_up_earlier_title"), I18n.t("top_up_earlier"));
    yield put(WalletTopUpActions.createTopUpSuccess());
    onSuccess?.(end.order);
  } else if (!end || end.isEarlier || end.end === "doubtful") {
    yield put(WalletTopUpActions.setTopUpScreenState(ScreenState.SUCCESS));
    if (!end) return;
    const kind = topUpOrders(amount);
    const { orderNumber } = end as { orderNumber?: string };
    tellOrderEnd(kind, end, {
      pay: () => {
        appStore.dispatch(WalletTopUpActions.setTopUpScreenState(ScreenState.RELOADING));
        appStore.dispatch(
          WalletTopUpActions.getCreateTopUpStatus(orderNumber ?? "", onSuccess, onThreeDSecure),
        );
      },
      giveUp: () => void forgetOrder(kind, basketOf(amount)),
    });
  } else {
    const message =
      end.end === "declined"
        ? getDefaultApiError(end.error)
        : end.end === "none"
          ? I18n.t("top_up_none")
          : end.message;
    yield put(WalletTopUpActions.createTopUpFailure(message));
  }
}

function* createTopUp({ data, ...callbacks }: Request<"createTopUp">) {
  const { requestedAmount } = data;
  yield* follow(requestedAmount, callbacks, (visit) =>
    placeOrder(topUpOrders(requestedAmount), {
      ...visit,
      send: () => WalletTopUpService.createTopUp(data),
      numberOf,
      orderOf: (answer) => answer,
    }),
  );
}

function* getCreateTopUpStatus({ topUpNumber, ...callbacks }: Request<"getCreateTopUpStatus">) {
  const amount = appStore.getState()?.walletTopUp.selectedAmount ?? 0;
  yield* follow(amount, callbacks, (visit) =>
    followOrder(topUpOrders(amount), { ...visit, orderNumber: topUpNumber }),
  );
}

const countVisit = () => {
  visits += 1;
};

export function* walletSaga() {
  yield all([
    takeEvery([Types.WALLET_TOP_UP_GET_DATA, Types.WALLET_TOP_UP_CLEAR], countVisit),
    takeNewest(Types.WALLET_TOP_UP_GET_DATA, getData, [Types.WALLET_TOP_UP_CLEAR]),
    takeEvery(Types.WALLET_TOP_UP_CREATE, createTopUp),
    takeEvery(Types.WALLET_TOP_UP_GET_CREATE_STATUS, getCreateTopUpStatus),
  ]);
}
