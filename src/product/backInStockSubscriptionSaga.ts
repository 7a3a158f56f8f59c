import { all, call, put, type SagaReturnType, select, takeEvery } from "redux-saga/effects";
import { type Keep, takeNewest } from "../api/takeNewest";
import type { AppState } from "../store/AppState";
import { present } from "../utils/present";
import {
  BackInStockSubscriptionActions,
  BackInStockSubscriptionActionTypes,
} from "./BackInStockSubscriptionActions";
import { BackInStockSubscriptionService } from "./BackInStockSubscriptionService";

const customerId = ({ customer }: AppState) => customer.id;
const marks = ({ backInStockSubscription }: AppState) => backInStockSubscription.skuListMap;

function* subscribe({
  sku,
  onSuccess,
  onFailure,
}: ReturnType<typeof BackInStockSubscriptionActions.subscribe>) {
  const id: ReturnType<typeof customerId> = yield select(customerId);
  try {
    yield call(BackInStockSubscriptionService.subscribe, sku);
  } catch (error) {
    onFailure?.(error);
    return;
  }
  // The mark of a customer who has signed out meanwhile is not the next one's; right after a sign-in there is no id.
  const currentId: typeof id = yield select(customerId);
  if (id === undefined || id === currentId) {
    yield put(BackInStockSubscriptionActions.updateSubscribedSkuList(sku));
  }
  onSuccess?.();
}

function* getSubscribedSkus(_: unknown, keep: Keep) {
  const before: ReturnType<typeof marks> = yield select(marks);
  try {
    const { data }: SagaReturnType<typeof BackInStockSubscriptionService.getAllSubscribedSkus> = yield call(
      BackInStockSubscriptionService.getAllSubscribedSkus,
    );
    // The answer may not know yet of what was subscribed while it was on its way.
    const after: ReturnType<typeof marks> = yield select(marks);
    const added = Object.keys(after).filter((sku) => !before[sku]);
    yield keep(
      BackInStockSubscriptionActions.getSubscribedSkuListSuccess([...present(data?.skus), ...added]),
    );
  } catch {
    // What is known stays.
  }
}

export function* backInStockSubscriptionSaga() {
  yield all([
    takeEvery(BackInStockSubscriptionActionTypes.SUBSCRIBE, subscribe),
    takeNewest(BackInStockSubscriptionActionTypes.GET_SUBSCRIBED_SKUS, getSubscribedSkus),
  ]);
}
