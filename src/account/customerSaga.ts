import { all, call, put, type SagaReturnType, select, takeEvery } from "redux-saga/effects";
import { platform } from "../../platform";
import { Analytics } from "../analytics/Analytics";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { HTTPLogger } from "../analytics/HTTPLogger";
import { ApiClient } from "../api/ApiClient";
import { ExperienceUtil } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import type { CustomerData } from "../marketplace/WhoamiData";
import type { AppState } from "../store/AppState";
import { CustomerActions, CustomerActionTypes } from "./CustomerActions";
import { CustomerService } from "./CustomerService";

function* getCustomer({ onValidCustomerStatus, onFailure }: ReturnType<typeof CustomerActions.getCustomer>) {
  let customer: CustomerData | undefined;
  try {
    const { data }: SagaReturnType<typeof CustomerService.getCustomer> = yield call(
      CustomerService.getCustomer,
    );
    customer = data;
  } catch (error) {
    const { request, response } = error as { request?: unknown; response?: unknown };
    if (request && !response) {
      yield put(CustomerActions.getCustomerFailure());
      onFailure?.(error);
      return;
    }
    // The server answered: nobody is signed in.
  }
  yield put(customer ? CustomerActions.signInSuccess(customer) : CustomerActions.signOutSuccess());
  onValidCustomerStatus?.(customer);
}

function* signOut({ onSuccess, onFailure }: ReturnType<typeof CustomerActions.signOut>) {
  try {
    yield call(CustomerService.signOut);
  } catch (error) {
    yield put(CustomerActions.signOutFailure());
    onFailure?.(error);
    return;
  }
  AnalyticsZAT.track("user_sign_out");
  Analytics.trackLogout();
  platform.crashReporter.setUser(null);
  HTTPLogger.disable();
  yield call(Marketplace.rerenderAfresh);
  yield put(CustomerActions.signOutSuccess());
  onSuccess?.();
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
