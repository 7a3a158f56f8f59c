import { all, call, put, type SagaReturnType, select, takeEvery } from "redux-saga/effects";
import { ApiClient } from "../api/ApiClient";
import { ExperienceUtil } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import type { AppState } from "../store/AppState";
import { CustomerActionTypes } from "../store/actionTypes";
import { CustomerService } from "./CustomerService";
import { CustomerActions } from "./customer";

function* getCustomer({ onValidCustomerStatus, onFailure }: ReturnType<typeof CustomerActions.getCustomer>) {
  try {
    const { data }: SagaReturnType<typeof CustomerService.getCustomer> = yield call(
      CustomerService.getCustomer,
    );
    yield put(CustomerActions.signInSuccess(data));
    onValidCustomerStatus?.(data);
  } catch (error) {
    const { request, response } = error as { request?: unknown; response?: unknown };
    if (request && !response) {
      yield put(CustomerActions.getCustomerFailure());
      onFailure?.(error);
    } else {
      yield put(CustomerActions.signOutSuccess());
      onValidCustomerStatus?.();
    }
  }
}

function* signOut({ onSuccess, onFailure }: ReturnType<typeof CustomerActions.signOut>) {
  try {
    yield call(CustomerService.signOut);
    yield call(Marketplace.rerenderAfresh);
    yield put(CustomerActions.signOutSuccess());
    onSuccess?.();
  } catch (error) {
    yield put(CustomerActions.signOutFailure());
    onFailure?.(error);
  }
}

function* getSignInScreenImage() {
  try {
    const { data }: AppState["whoami"] = yield select((state: AppState) => state.whoami);
    const address = ExperienceUtil.getCurrentExperience(data)?.config.sign_in_configs?.homepage_img;
    const answer: { data: object } | undefined = address ? yield call(ApiClient.get, address) : undefined;
    yield put(CustomerActions.getSignInScreenImageSuccess(answer?.data));
  } catch {
    // The sign-in screen does without.
  }
}

export function* customerSaga() {
  yield all([
    takeEvery(CustomerActionTypes.CUSTOMER_GET, getCustomer),
    takeEvery(CustomerActionTypes.CUSTOMER_SIGN_OUT, signOut),
    takeEvery(CustomerActionTypes.CUSTOMER_GET_SIGN_IN_IMAGE, getSignInScreenImage),
  ]);
}
