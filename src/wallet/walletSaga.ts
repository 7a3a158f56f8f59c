import { Alert } from "react-native";
import { all, call, put, type SagaReturnType, takeEvery } from "redux-saga/effects";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { type Keep, takeNewest } from "../api/takeNewest";
import { I18n } from "../i18n/I18n";
import type { OrderEnd, Visit } from "../ordering/OrderKind";
import { followOrder, forgetOrder, placeOrder } from "../ordering/placeOrder";
import { unsettledOrders } from "../ordering/unsettledOrders";
import { getSelectedPaymentCard } from "../payment/getSelectedPaymentCard";
import { PaymentCardActions } from "../payment/PaymentCardActions";
import { PaymentCardService } from "../payment/PaymentCardService";
import { appStore } from "../store/appStore";
import { ScreenState } from "../store/states";
import { present } from "../utils/present";
import { withoutNulls } from "../utils/withoutNulls";
import { numberOf, standingOf, topUpOrders } from "./topUpOrders";
import {
  type OnThreeDSecure,
  WalletTopUpActionTypes as Types,
  WalletTopUpActions,
} from "./WalletTopUpActions";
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

/** The screen clears the slice when it closes: who has left is told by an alert. */
const isHere = () => appStore.getState()?.walletTopUp.screenState === ScreenState.RELOADING;

/** What is found sooner needs no words, in milliseconds. */
const SHORT_SEARCH = 3000;

/** One top-up at a time, and one look at it. */
let isAtWork = false;

/** A top-up that still waits for the customer at the bank, whose page is closed, is never paid: another may follow. */
async function releaseLeftTopUp(): Promise<void> {
  const kind = topUpOrders();
  const left = await unsettledOrders.read(unsettledOrders.owner(), { kind: kind.name });
  if (!left?.orderNumber) return;
  const answer = await kind.getStatus(left.orderNumber, left).catch(() => undefined);
  const standing = answer?.data && standingOf(answer.data);
  if (typeof standing === "object") await forgetOrder(kind);
}

function* follow(
  ask: (visit: Visit) => Promise<End>,
  onSuccess?: (answer: WalletTopUpStatusData) => void,
  onThreeDSecure?: OnThreeDSecure,
) {
  if (isAtWork) return;
  isAtWork = true;
  let isPageClosed = false;
  let notice: ReturnType<typeof setTimeout> | undefined;
  let end: End;
  try {
    end = yield call(ask, {
      isHere,
      onLost: () => {
        notice = setTimeout(
          () => Alert.alert(I18n.t("top_up_lost_title"), I18n.t("top_up_lost")),
          SHORT_SEARCH,
        );
      },
      openPage: async (page, topUpNumber) => {
        const way = (await onThreeDSecure?.(page, topUpNumber)) ?? "left";
        isPageClosed = way === "left";
        return way;
      },
    });
  } catch (error) {
    end = { end: "declined", error };
  } finally {
    isAtWork = false;
    clearTimeout(notice);
  }
  // Whoever showed the bank's page asks the customer how to go on.
  if (isPageClosed) return;
  if (!end) {
    if (isHere()) yield put(WalletTopUpActions.setTopUpScreenState(ScreenState.SUCCESS));
  } else if (end.end === "placed") {
    yield put(WalletTopUpActions.createTopUpSuccess());
    onSuccess?.(end.order);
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

function* createTopUp({ data, onSuccess, onThreeDSecure }: Request<"createTopUp">) {
  const order = async (visit: Visit) => {
    await releaseLeftTopUp();
    const end = await placeOrder(topUpOrders(data.requestedAmount), {
      ...visit,
      send: () => WalletTopUpService.createTopUp(data),
      numberOf,
      orderOf: (answer) => answer,
    });
    if (end?.end === "placed" && end.isEarlier) {
      Alert.alert(I18n.t("top_up_earlier_title"), I18n.t("top_up_earlier"));
    }
    return end;
  };
  yield* follow(order, onSuccess, onThreeDSecure);
}

function* getCreateTopUpStatus(request: Request<"getCreateTopUpStatus">) {
  const { topUpNumber: orderNumber, onSuccess, onThreeDSecure } = request;
  yield* follow((visit) => followOrder(topUpOrders(), { ...visit, orderNumber }), onSuccess, onThreeDSecure);
}

export function* walletSaga() {
  yield all([
    takeNewest(Types.WALLET_TOP_UP_GET_DATA, getData, [Types.WALLET_TOP_UP_CLEAR]),
    takeEvery(Types.WALLET_TOP_UP_CREATE, createTopUp),
    takeEvery(Types.WALLET_TOP_UP_GET_CREATE_STATUS, getCreateTopUpStatus),
  ]);
}
