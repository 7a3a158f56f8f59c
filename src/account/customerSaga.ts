import type { UnknownAction } from "redux";
import {
  all,
  call,
  cancel,
  delay,
  fork,
  put,
  race,
  type SagaReturnType,
  select,
  take,
  takeEvery,
  takeLeading,
} from "redux-saga/effects";
import { clearHTRecentSearches } from "../../marketplaces/hastio/search/useHTRecentSearch";
import { MoneyInfoActions } from "../../marketplaces/money/MoneyInfoActions";
import { platform } from "../../platform";
import { Analytics } from "../analytics/Analytics";
import { AnalyticsBraze } from "../analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { HTTPLogger } from "../analytics/HTTPLogger";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { type Keep, takeNewest } from "../api/takeNewest";
import { shopChanges, takeUntil } from "../api/takeUntil";
import { PurchasedProductsActions } from "../catalog/purchasedProducts";
import { pushTokenToFireStore } from "../device/pushTokenToFireStore";
import { SmartAssistActions } from "../help/SmartAssistActions";
import { I18n } from "../i18n/I18n";
import { ExperienceUtil } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import { reloadWhoami } from "../marketplace/reloadWhoami";
import type { CustomerData, WhoamiData } from "../marketplace/WhoamiData";
import { WhoamiActions } from "../marketplace/whoami";
import { BackInStockSubscriptionActions } from "../product/BackInStockSubscriptionActions";
import { RecentSearches } from "../search/RecentSearches";
import { SearchActions } from "../search/SearchActions";
import type { AppState } from "../store/AppState";
import { StoreActionTypes } from "../store/StoreActions";
import { CustomerState } from "../store/states";
import { CustomerActions, CustomerActionTypes as Types } from "./CustomerActions";
import { CustomerService } from "./CustomerService";
import {
  accountBlocks,
  belongings,
  clearBelongings,
  loadAccountBanners,
  loadLoyalty,
  loadTogether,
} from "./customerSession";

type Request<Name extends keyof typeof CustomerActions> = ReturnType<(typeof CustomerActions)[Name]>;

/** The request went out and nobody answered. */
function isUnanswered(error: unknown): boolean {
  const { request, response } = (error ?? {}) as { request?: unknown; response?: unknown };
  return !!request && !response;
}

const statusOf = (error: unknown) =>
  (error as { response?: { status?: number } } | undefined)?.response?.status ?? 0;

/** Who counts as signed in; nobody else has a number. */
const signedIn = ({ customer: { status, id } }: AppState) =>
  status === CustomerState.SIGNED_IN ? { id: String(id) } : undefined;

/** From here on no push message, event or crash report is tied to who has left. */
function untie(): void {
  Analytics.trackLogout();
  platform.crashReporter.setUser(null);
  HTTPLogger.disable();
}

function* forget() {
  untie();
  yield call(clearBelongings);
}

function* getCustomer({ onValidCustomerStatus, onFailure }: Request<"getCustomer">) {
  const former: ReturnType<typeof signedIn> = yield select(signedIn);
  let customer: CustomerData;
  try {
    const { data }: SagaReturnType<typeof CustomerService.getCustomer> = yield call(
      CustomerService.getCustomer,
    );
    if (!data?.id) throw new Error("The answer names no customer");
    customer = data;
  } catch (error) {
    // A server in trouble says nothing about who is signed in.
    const isInTrouble = statusOf(error) >= 500 || statusOf(error) === 429;
    if (!former) void pushTokenToFireStore("");
    if (isUnanswered(error) || (former && isInTrouble)) {
      yield put(CustomerActions.getCustomerFailure());
      onFailure?.(error);
    } else {
      yield put(CustomerActions.signOutSuccess());
      onValidCustomerStatus?.();
      if (former) yield call(forget);
    }
    return;
  }
  if (former && former.id !== String(customer.id)) yield call(forget);
  yield loadTogether(...belongings);
  yield put(CustomerActions.signInSuccess(customer));
  yield put(WhoamiActions.syncWhoamiWithCustomerReducer(customer));
  Analytics.trackLogin(customer.id ?? "");
  AnalyticsBraze.changeUserInBraze(customer);
  AnalyticsZAT.track("user_logged_in");
  onValidCustomerStatus?.(customer);
}

/** The server may have forgotten the customer in the middle of something: then they can sign in again where they are. */
function* checkSession({ onKnown }: Request<"checkSession">) {
  const customer: ReturnType<typeof signedIn> = yield select(signedIn);
  if (!customer) return;
  let known: CustomerData["id"];
  try {
    const { data }: SagaReturnType<typeof CustomerService.getCustomer> = yield call(
      CustomerService.getCustomer,
    );
    known = data?.id;
  } catch (error) {
    // Anything else proves neither: the next refusal asks again.
    if (![401, 403].includes(statusOf(error))) return;
  }
  if (!known) {
    yield put(CustomerActions.signOutSuccess());
    yield call(forget);
  } else if (String(known) === customer.id) onKnown?.();
  else yield put(CustomerActions.getCustomer());
}

/** Whom the server now knows as the customer, and what they see of their account. */
function* welcome(things: typeof belongings) {
  // Watched first: whoami's own answer may lead to another marketplace, and there the app starts afresh.
  const { isLeft, whoami }: { isLeft?: object; whoami?: WhoamiData } = yield race({
    isLeft: take(StoreActionTypes.STORE_RESET_ALL),
    whoami: call(reloadWhoami),
  });
  if (isLeft) yield cancel();
  const customer = whoami?.customer;
  if (!customer) throw new Error("The server knows of no sign-in");
  // The app may not have noticed yet that the server has forgotten who was at work.
  const { id, forgottenId }: AppState["customer"] = yield select((state: AppState) => state.customer);
  const formerId = id ? String(id) : forgottenId;
  if (formerId && formerId !== String(customer.id)) {
    // The pages that are open are somebody else's, and would go on once a customer is in the store.
    AnalyticsBraze.changeUserInBraze(customer);
    yield call(Marketplace.rerenderAfresh);
    yield call(clearAll);
    yield cancel();
  }
  yield loadTogether(...things, ...accountBlocks);
  yield put(SmartAssistActions.getHelpEntryPoints());
  return customer;
}

/** Lets every service know who is back. */
function* introduce(customer: CustomerData) {
  yield put(BackInStockSubscriptionActions.getSubscribedSkuList());
  if (Marketplace.has("purchases")) yield put(PurchasedProductsActions.getPurchasedProductsForLastYear());
  yield put(MoneyInfoActions.fetchInfo());
  platform.crashReporter.setUser({ id: customer.id, email: customer.email });
  HTTPLogger.recordFor(customer.email);
}

interface Entry {
  /** What the server is asked. */
  ask: () => Promise<unknown>;
  accepted: (customer: CustomerData) => UnknownAction;
  refused: (message: string) => UnknownAction;
  /** A newcomer has no addresses, lists or purchases yet. */
  isNew?: boolean;
}

/** The one way in. Whatever is told who signed in: the store is first, so that the caller can go on at once. */
function* enter(
  { onSuccess, onFailure }: { onSuccess?: () => void; onFailure?: (message: string) => void },
  { ask, accepted, refused, isNew }: Entry,
) {
  let customer: CustomerData;
  try {
    yield call(ask);
    customer = yield call(welcome, isNew ? [] : belongings);
  } catch (error) {
    const message = getDefaultApiError(error);
    yield put(refused(message));
    onFailure?.(message);
    return;
  }
  yield put(accepted(customer));
  if (!isNew) yield call(introduce, customer);
  Analytics.trackLogin(customer.id ?? "");
  AnalyticsBraze.trackLogin(customer, isNew ? "user_sign_up" : "user_sign_in");
  onSuccess?.();
}

const signIn = (request: Request<"signIn">) =>
  enter(request, {
    ask: () => CustomerService.signIn(request.email, request.password),
    accepted: CustomerActions.signInSuccess,
    refused: CustomerActions.signInFailure,
  });

/** Also of a newcomer, whose account the code has made. */
const verifySignIn = (request: Request<"verifySignIn">) =>
  enter(request, {
    ask: () => CustomerService.verifySignIn(request.emailOrPhone, request.otp),
    accepted: CustomerActions.verifySignInSuccess,
    refused: CustomerActions.verifySignInFailure,
  });

const signUp = (request: Request<"signUp">) =>
  enter(request, {
    ask: () => CustomerService.signUp(request.firstName, request.lastName, request.email, request.password),
    accepted: CustomerActions.signUpSuccess,
    refused: CustomerActions.signUpFailure,
    isNew: true,
  });

function* signInV2({ emailOrPhone, onSuccess, onFailure }: Request<"signInV2">) {
  try {
    const { data }: SagaReturnType<typeof CustomerService.signInV2> = yield call(
      CustomerService.signInV2,
      emailOrPhone,
    );
    if (!data?.otpLength) throw new Error("The answer tells of no code");
    yield put(CustomerActions.signInV2Success(data));
  } catch (error) {
    const message = getDefaultApiError(error);
    yield put(CustomerActions.signInV2Failure(message));
    onFailure?.(message);
    return;
  }
  onSuccess?.();
}

/** Who leaves for good leaves nothing for the next one on this phone. */
function* clearAll() {
  yield call(clearBelongings);
  yield put(SearchActions.clearRecentSearches());
  RecentSearches.clearAll();
  yield call(clearHTRecentSearches);
}

function* signOut({ onSuccess, onFailure }: Request<"signOut">) {
  try {
    yield call(CustomerService.signOut);
  } catch (error) {
    // Whom the server has forgotten is signed out there already.
    if (statusOf(error) !== 401) {
      yield put(CustomerActions.signOutFailure());
      onFailure?.(error);
      // It may have been done all the same. Without a connection the store keeps what it has.
      yield loadTogether(...belongings);
      return;
    }
  }
  // For the guest. Whoever leaves doesn't wait for it.
  yield fork(function* () {
    yield loadTogether(...accountBlocks);
  });
  yield put(SmartAssistActions.getHelpEntryPoints());
  AnalyticsZAT.track("user_sign_out");
  untie();
  yield call(Marketplace.rerenderAfresh);
  yield put(CustomerActions.signOutSuccess());
  onSuccess?.();
  yield call(clearAll);
}

function* deleteAccount({ reasonCode, onFailure }: Request<"deleteAccount">) {
  try {
    yield call(CustomerService.deleteAccount, reasonCode);
  } catch (error) {
    onFailure?.(error);
    yield loadTogether(...belongings);
    return;
  }
  untie();
  yield put(CustomerActions.deleteAccountSuccess());
  yield call(Marketplace.rerenderAfresh);
  yield call(clearAll);
}

function* forgotPassword({ email }: Request<"forgotPassword">) {
  const track = (status: string) => AnalyticsZAT.track("reset_password", { status, signin_version: "v1" });
  try {
    yield call(CustomerService.forgotPassword, email);
    yield put(CustomerActions.forgotPasswordSuccess(I18n.t("reset_password_sent")));
    track("successful");
  } catch (error) {
    track("fail");
    yield put(CustomerActions.forgotPasswordFailure(getDefaultApiError(error)));
  }
}

const closeModals = () => platform.navigation.dismissAllModals().catch(() => undefined);

function* updateCustomer({ firstName, lastName, languageCode }: Request<"updateCustomer">) {
  try {
    const { data }: SagaReturnType<typeof CustomerService.updateCustomer> = yield call(
      CustomerService.updateCustomer,
      firstName,
      lastName,
      languageCode,
    );
    const customer = data?.data ?? {};
    yield put(CustomerActions.updateCustomerSuccess(customer));
    yield put(WhoamiActions.syncWhoamiWithCustomerReducer(customer));
    yield call(closeModals);
  } catch (error) {
    yield put(CustomerActions.updateCustomerFailure(getDefaultApiError(error)));
  }
}

function* updateCustomerV2(request: Request<"updateCustomerV2">) {
  const { firstName, lastName, languageCode, gender, birthday, nationality } = request;
  try {
    const { data }: SagaReturnType<typeof CustomerService.updateCustomerV2> = yield call(
      CustomerService.updateCustomerV2,
      firstName,
      lastName,
      languageCode,
      gender,
      birthday,
      nationality,
    );
    const customer = data ?? {};
    yield put(CustomerActions.updateCustomerSuccessV2(customer));
    yield put(WhoamiActions.syncWhoamiWithCustomerReducer(customer));
  } catch (error) {
    yield put(CustomerActions.updateCustomerFailure(getDefaultApiError(error)));
  }
}

function* updatePassword({ password, passwordNew }: Request<"updatePassword">) {
  try {
    yield call(CustomerService.updatePassword, password, passwordNew);
    yield put(CustomerActions.updatePasswordSuccess(I18n.t("update_password_success")));
    yield call(closeModals);
  } catch (error) {
    yield put(CustomerActions.updatePasswordFailure(getDefaultApiError(error)));
  }
}

/** Serves a request for what the account shows; a failure leaves what was there. */
const showing = (load: (keep: Keep) => Generator) =>
  function* ({ onSuccess, onFailure }: Request<"getCustomerLoyalty" | "getAccountBanners">, keep: Keep) {
    try {
      yield call(load, keep);
    } catch (error) {
      onFailure?.(error);
      return;
    }
    onSuccess?.();
  };

/** Asked for without the headers of the app's own requests: the document may stand anywhere. */
async function readDocument(address: string): Promise<object> {
  const answer = await fetch(address);
  if (answer.status !== 200) throw new Error(`The document is not there: ${answer.status}`);
  return JSON.parse(await answer.text());
}

/** A large file that the home, which is being opened, should not wait for. */
const UNTIL_HOME_SHOWS = 2000;

function* getSignInScreenImage(_: UnknownAction, keep: Keep) {
  try {
    yield delay(UNTIL_HOME_SHOWS);
    const { data }: AppState["whoami"] = yield select((state: AppState) => state.whoami);
    const address = ExperienceUtil.getCurrentExperience(data)?.config.sign_in_configs?.homepage_img;
    const image: object | undefined = address ? yield call(readDocument, address) : undefined;
    yield keep(CustomerActions.getSignInScreenImageSuccess(image));
  } catch {
    // The sign-in screen does without.
  }
}

/** From here on an answer about the customer so far says nothing. */
const newSession = [
  StoreActionTypes.STORE_RESET_ALL,
  Types.CUSTOMER_SIGN_IN,
  Types.CUSTOMER_VERIFY_SIGN_IN,
  Types.CUSTOMER_SIGN_UP,
  Types.CUSTOMER_SIGN_OUT,
  Types.CUSTOMER_DELETE_ACCOUNT,
];
const gone = [Types.CUSTOMER_SIGN_OUT_SUCCESS, Types.CUSTOMER_DELETE_ACCOUNT_SUCCESS];

export function* customerSaga() {
  yield all([
    takeUntil(newSession, Types.CUSTOMER_GET, getCustomer),
    takeLeading(Types.CUSTOMER_CHECK_SESSION, function* (request: Request<"checkSession">) {
      yield race([call(checkSession, request), take(newSession)]);
    }),
    takeEvery(Types.CUSTOMER_SIGN_IN, signIn),
    takeEvery(Types.CUSTOMER_SIGN_IN_V2, signInV2),
    takeEvery(Types.CUSTOMER_VERIFY_SIGN_IN, verifySignIn),
    takeEvery(Types.CUSTOMER_SIGN_OUT, signOut),
    takeEvery(Types.CUSTOMER_SIGN_UP, signUp),
    takeEvery(Types.CUSTOMER_FORGOT_PASSWORD, forgotPassword),
    takeUntil(gone, Types.CUSTOMER_UPDATE, updateCustomer),
    takeUntil(gone, Types.CUSTOMER_UPDATE_V2, updateCustomerV2),
    takeUntil(gone, Types.CUSTOMER_UPDATE_PASSWORD, updatePassword),
    takeNewest(Types.CUSTOMER_GET_LOYALTY, showing(loadLoyalty), [Types.CUSTOMER_GET_LOYALTY_SUCCESS]),
    takeEvery(Types.CUSTOMER_DELETE_ACCOUNT, deleteAccount),
    takeNewest(Types.CUSTOMER_GET_ACCOUNT_BANNERS, showing(loadAccountBanners), [
      Types.CUSTOMER_GET_ACCOUNT_BANNERS_SUCCESS,
    ]),
    takeNewest(Types.CUSTOMER_GET_SIGN_IN_IMAGE, getSignInScreenImage, [], shopChanges),
  ]);
}
