/*
 * Turns cart actions into calls of CartService and puts what comes back into the store as further
 * actions. Loads run through `getCartData`, while most changes share one worker that `changing`
 * builds from the descriptions in `changers`. Both go by way of `cartBasket`, and `kindOf` then
 * sorts the answer: a cart is shown, a resolution is stored for the customer to decide on, and
 * anything else ends as a failure. Callbacks that came with a request are called last. `cartSaga`
 * binds the workers to their action types and runs them side by side.
 */
import type { UnknownAction } from "redux";
import { all, call, put, type SagaReturnType, select, takeEvery } from "redux-saga/effects";
import { AnalyticsBraze } from "../analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { alone } from "../api/alone";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { ResponseScreenTypes } from "../api/ResponseScreenTypes";
import { showGenericError } from "../api/showGenericError";
import { type Keep, takeNewest } from "../api/takeNewest";
import type { ChangeEnd } from "../basket/Basket";
import { followOwner } from "../basket/followOwner";
import { ShippingPreferencesUtil } from "../checkout/ShippingPreferencesUtil";
import { quantityOf } from "../kit/ProductBoxAddToCart/quantityOf";
import type { AppState } from "../store/AppState";
import { isRecord } from "../utils/isRecord";
import { present } from "../utils/present";
import { CartActions, CartActionTypes, type OnDone } from "./CartActions";
import type { CartData, ResolutionData } from "./CartData";
import { CartService, cartBasket } from "./CartService";
import { experienceOf } from "./cart";
import { dailyOrderSaga } from "./dailyOrderSaga";

/**
 * Derived from the action creator, so a worker's parameters follow CartActions. A union of names
 * gives a union of actions, which `add` relies on.
 */
type Request<Name extends keyof typeof CartActions> = ReturnType<(typeof CartActions)[Name]>;
type Answer = Promise<{ data: CartData | ResolutionData }>;

/** What an answer holds, which may be anything: a page of some network on the way, or nothing at all. */
function kindOf(data: unknown): "cart" | "resolution" | "other" {
  // Null, undefined and plain text end here, so reading `screenType` below can't throw.
  if (!isRecord(data)) return "other";
  const { screenType } = data;
  // A record without a `screenType` counts as a cart, so the type has to be present and different
  // from SUCCESS before anything else is considered.
  if (!screenType || screenType === ResponseScreenTypes.SUCCESS) return "cart";
  return screenType === ResponseScreenTypes.RESOLUTION ? "resolution" : "other";
}

/** True or absent, as it travels. */
const getPageFlag = ({ cart }: AppState, isPageCart?: boolean): true | undefined =>
  isPageCart || cart.isCartScreenVisible || undefined;

const getCurrency = ({ settings }: AppState) => settings.country.currencyCode;

/**
 * Callers run this with `yield*` after the cart has been put. The currency is read at that moment,
 * not when the request was made.
 */
function* tellMessaging(cart: CartData) {
  const currency: string = yield select(getCurrency);
  AnalyticsBraze.setCartUserAttributes(currency, cart);
}

/**
 * Every path but one ends in a callback: `onSuccess` with the cart, `onSuccess` with nothing for a
 * resolution, or `onFailure` with a message.
 */
function* getCartData(request: Request<"getCartData">, keep: Keep) {
  const { dismissMessages, onSuccess, onFailure } = request;
  const isPageCart: true | undefined = yield select(getPageFlag, request.isPageCart);
  let data: CartData | ResolutionData | undefined;
  // Set before the call because an answer can arrive without an error and still be of kind
  // "other". The failure branch then has a message although nothing was thrown.
  let message = getDefaultApiError();
  try {
    data = yield call([cartBasket, cartBasket.load], () =>
      CartService.getCartData(dismissMessages, isPageCart),
    );
    // No answer and no error means that there is nothing to report: neither the store nor the
    // callbacks hear of it.
    if (data === undefined) return;
  } catch (error) {
    // `data` is still undefined after a throw, so `kindOf` gives "other" and the failure branch
    // below does the rest.
    message = getDefaultApiError(error);
  }
  const kind = kindOf(data);
  if (data && kind === "cart") {
    // `keep` may give nothing back for an answer that is not to be stored. Yielding that is
    // harmless, as redux-saga resumes at once, but messaging must then not hear of this cart. The
    // caller's `onSuccess` gets the data either way.
    const stored = keep(CartActions.getCartDataSuccess(data));
    yield stored;
    if (stored) yield* tellMessaging(data);
    onSuccess?.(data);
  } else if (data && kind === "resolution") {
    yield keep(CartActions.setCartResolution(data));
    onSuccess?.();
  } else {
    yield keep(CartActions.getCartDataFailure(message));
    onFailure?.(message);
  }
}

function* getCartCount() {
  try {
    const { data }: SagaReturnType<typeof CartService.getCartCount> = yield call(CartService.getCartCount);
    yield put(CartActions.getCartCountSuccess(data));
  } catch {
    // The badge keeps its number.
  }
}

function* dailyCloseHomeVideo({ code, data }: Request<"dailyCloseHomeVideo">) {
  // A rejection becomes undefined here, so the video is cleared from the store whether or not the
  // server took the message.
  yield call(() => CartService.dailyCloseHomeVideo(code, data).catch(() => undefined));
  yield put(CartActions.dailyClearHomeVideo());
}

type Lines = Pick<CartData, "items">;

/**
 * Describes one kind of change to `changing`. Only `send` and `success` are required. Without
 * `isMade`, no cart can prove that a change with a lost answer went through.
 */
interface Change<Action> {
  send: (request: Action, isPageCart: true | undefined) => Answer;
  /**
   * Used when the change ended without a failure. A cart that comes along with a failure is put as
   * an ordinary load instead.
   */
  success: (cart: CartData) => UnknownAction;
  /**
   * Put in addition to the generic error, which is shown even where this is absent.
   */
  failure?: () => UnknownAction;
  /** Whether a cart has the change, where its answer was lost. `before` is the cart that it was asked for. */
  isMade?: (request: Action, cart: CartData, before: Lines) => boolean;
  isToldToMessaging?: true;
  /** The customer's decision counts as an end for whoever waits, as the cart shows what is asked. */
  isDoneByResolution?: true;
  /** An answer with a cart in it is one, whatever else it says it is for. */
  takesAnyCart?: true;
  /**
   * Runs after the cart is in the store and before `onDone`, and not at all when the change
   * failed.
   */
  onCart?: (request: Action, cart: CartData) => void;
}

interface Callbacks {
  onDone?: OnDone;
  onSuccess?: () => void;
}

/** The line that a request means: it names a bundle by the bundle's own code. */
const lineOf = (lines: CartData["items"], code: string) =>
  present(lines).findLast(
    ({ status, offerCode, bundleCode }) =>
      status !== "reserved" && (offerCode === code || bundleCode === code),
  );

/**
 * The checks for a deleted or moved line compare this with 0, so they depend on `quantityOf`
 * giving 0 for a line that isn't there.
 */
const holds = ({ items }: Lines, code: string) => quantityOf(lineOf(items, code));

const getCart = ({ cart }: AppState): Lines => cart;

/** The worker of a change: the cart that comes back is shown, and whoever asked hears how it went. */
function changing<Action extends object>(change: Change<Action & Callbacks>) {
  return function* (request: Action & Callbacks) {
    const { onDone, onSuccess } = request;
    const isPageCart: true | undefined = yield select(getPageFlag);
    // Read before the change is handed to the basket, so that `isMade` compares with the cart as
    // it stood when the customer asked. Read later, it might already contain the change.
    const before: Lines = yield select(getCart);
    // The last argument lets the basket ask of a cart whether it already has the change. A
    // resolution or an unreadable answer proves nothing, and a missing `isMade` gives false
    // through the comparison with true.
    const end: ChangeEnd<CartData | ResolutionData> | undefined = yield call(
      [cartBasket, cartBasket.change],
      () => change.send(request, isPageCart),
      (cart: CartData | ResolutionData) =>
        kindOf(cart) === "cart" && change.isMade?.(request, cart, before) === true,
    );
    // Without an end there is nothing to show and no error to tell, but whoever waits on `onDone`
    // must still be released. It gets no `true`, and `onSuccess` is not called.
    if (!end) {
      onDone?.();
      return;
    }

    const { answer: data, failure } = end;
    // Looks for the field itself, not its value, so `cartCount: 0` is enough. With `takesAnyCart`,
    // an answer that has `cartCount` but some other `screenType` is a cart here, though `kindOf`
    // would call it "other" or "resolution".
    const holdsCart = change.takesAnyCart && isRecord(data) && "cartCount" in data;
    const kind = holdsCart ? "cart" : kindOf(data);
    if (data && kind === "cart") {
      // A failure can come together with a cart. That cart is still worth showing, but not as the
      // success of this change.
      yield put(failure ? CartActions.getCartDataSuccess(data) : change.success(data));
      if (change.isToldToMessaging) yield* tellMessaging(data);
    } else if (data && kind === "resolution") {
      yield put(CartActions.setCartResolution(data));
    }
    // Checked after the puts above, so the store already has any cart that came with the failure
    // when the error appears.
    if (failure || kind === "other") {
      if (change.failure) yield put(change.failure());
      showGenericError(getDefaultApiError(failure));
      onDone?.();
      return;
    }
    if (data && kind === "cart") change.onCart?.(request, data);
    // For a resolution, `onDone` gets `true` only where the change says so, while `onSuccess`
    // below is called in both cases.
    if (kind === "cart" || change.isDoneByResolution) onDone?.(true);
    else onDone?.();
    onSuccess?.();
  };
}

/**
 * An absent or empty held code matches nothing, not even an empty input. Case and the spaces
 * around the typed code don't count: "SAVE10" matches " save10 ".
 */
const isSameCode = (held = "", typed = "") =>
  held !== "" && held.toUpperCase() === typed.trim().toUpperCase();

const add = changing<Request<"addToCart" | "addToCartFromDailyRecommendations">>({
  send: ({ offerCode, quantity, options, data }, isPageCart) =>
    CartService.addToCart(offerCode, quantity, options, data, isPageCart),
  success: CartActions.addToCartSuccess,
  failure: CartActions.addToCartFailure,
  // With 2 in the cart before and 3 added, a cart with 5 or more has the change and one with 4
  // doesn't.
  isMade: ({ offerCode, quantity }, cart, before) =>
    holds(cart, offerCode) >= holds(before, offerCode) + quantity,
  isToldToMessaging: true,
  takesAnyCart: true,
});

/**
 * The keys are the action types that `cartSaga` listens for, so a key that differs from its type
 * would leave that action without a worker.
 */
const changers = {
  CART_ADD_PRODUCT: add,
  CART_ADD_PRODUCT_DAILY_RECOMMENDATIONS: add,
  CART_ADD_MULTIPLE_PRODUCTS: changing<Request<"addMultipleProducts">>({
    send: ({ offerCodes, options }) => CartService.addMultipleProducts(offerCodes, options),
    success: CartActions.addMultipleProductsSuccess,
    // No quantities are sent, so any rise counts, but every code must show one: if one of two
    // products is missing, the change isn't made.
    isMade: ({ offerCodes }, cart, before) =>
      offerCodes.every((code) => holds(cart, code) > holds(before, code)),
    isToldToMessaging: true,
    takesAnyCart: true,
  }),
  CART_ADD_PRODUCT_TO_SAVED_CART: changing<Request<"addToSavedCart">>({
    send: ({ offerCode, options, storeCode }) => CartService.addToSavedCart(offerCode, options, storeCode),
    success: CartActions.addToSavedCartSuccess,
    takesAnyCart: true,
  }),
  CART_SET_ITEM_QUANTITY: changing<Request<"setCartItemQuantity">>({
    send: ({ offerCode, quantity, dailyDeliverySlotGroupIx }, isPageCart) =>
      CartService.setCartItemQuantity(offerCode, quantity, dailyDeliverySlotGroupIx, isPageCart),
    success: CartActions.setCartItemQuantitySuccess,
    // An exact amount is asked for, so the earlier cart doesn't matter here.
    isMade: ({ offerCode, quantity }, cart) => holds(cart, offerCode) === quantity,
    isToldToMessaging: true,
    isDoneByResolution: true,
  }),
  CART_DELETE_ITEM: changing<Request<"deleteCartItem">>({
    send: ({ offerCode, dailyDeliverySlotGroupIx }, isPageCart) =>
      CartService.deleteCartItem(offerCode, dailyDeliverySlotGroupIx, isPageCart),
    success: CartActions.deleteCartItemSuccess,
    isMade: ({ offerCode }, cart) => holds(cart, offerCode) === 0,
    isToldToMessaging: true,
    isDoneByResolution: true,
  }),
  CART_MOVE_ITEM_TO_SAVED_CART: changing<Request<"moveCartItemToSavedCart">>({
    send: ({ offerCode }) => CartService.moveCartItemToSavedCart(offerCode),
    success: CartActions.moveCartItemToSavedCartSuccess,
    isMade: ({ offerCode }, cart) => holds(cart, offerCode) === 0,
    isToldToMessaging: true,
    takesAnyCart: true,
  }),
  CART_MOVE_SAVED_CART_ITEM_TO_CART: changing<Request<"moveSavedCartItemToCart">>({
    send: ({ offerCode }) => CartService.moveSavedCartItemToCart(offerCode),
    success: CartActions.moveSavedCartItemToCartSuccess,
    // Both halves are needed: the cart may have held the same product before the move, and then
    // its presence alone says nothing.
    isMade: ({ offerCode }, cart) => holds(cart, offerCode) > 0 && !lineOf(cart.savedcart, offerCode),
    isToldToMessaging: true,
    takesAnyCart: true,
  }),
  CART_DELETE_SAVED_CART_ITEM: changing<Request<"deleteSavedCartItem">>({
    send: ({ offerCode }) => CartService.deleteSavedCartItem(offerCode),
    success: CartActions.deleteSavedCartItemSuccess,
    isMade: ({ offerCode }, cart) => !lineOf(cart.savedcart, offerCode),
    takesAnyCart: true,
  }),
  CART_SET_SELECTED_FREEBIE: changing<Request<"setSelectedFreebie">>({
    send: ({ offerCode }) => CartService.setSelectedFreebie(offerCode),
    success: CartActions.setSelectedFreebieSuccess,
    isMade: ({ offerCode }, { cartFreebie }) => cartFreebie?.selectedOfferCode === offerCode,
    takesAnyCart: true,
  }),
  CART_ATTACH_DIGITAL_ATTACHMENTS: changing<Request<"attachDigitalAttachments">>({
    send: ({ offerCode, attachments }) => CartService.attachDigitalAttachments(offerCode, attachments),
    success: CartActions.attachDigitalAttachmentsSuccess,
    takesAnyCart: true,
  }),
  CART_SET_ITEM_ZUVIRA: changing<Request<"setCartItemZuvira">>({
    send: ({ data }) => CartService.setCartItemZuvira(data),
    success: CartActions.setCartItemZuviraSuccess,
    // An absent state proves nothing, not even that the option is off. With `isSelected` false,
    // any state other than "applied" counts as made.
    isMade: ({ data }, cart) => {
      const state = lineOf(cart.items, String(data.offerCode))?.zuvira?.state;
      return Boolean(state) && (state === "applied") === data.isSelected;
    },
    takesAnyCart: true,
  }),
  CART_APPLY_COUPON: changing<Request<"applyCartCoupon">>({
    send: ({ couponCode }) => CartService.applyCartCoupon(couponCode),
    success: CartActions.applyCartCouponSuccess,
    isMade: ({ couponCode }, { coupon }) => isSameCode(coupon?.code, couponCode),
    failure: CartActions.applyCartCouponFailure,
    // A refused code arrives in a cart as well, with its reason in `coupon.error`. The event is
    // therefore sent for both outcomes, with an empty `cpe` where there is no error.
    onCart: ({ couponCode, shouldShowErrorInAlert }, { coupon }) => {
      const error = coupon?.error || "";
      AnalyticsZAT.track("apply_coupon", { cpc: couponCode, cpe: error });
      if (shouldShowErrorInAlert && error) showGenericError(error);
    },
  }),
  CART_REMOVE_COUPON: changing<Request<"removeCartCoupon">>({
    send: () => CartService.removeCartCoupon(),
    success: CartActions.removeCartCouponSuccess,
    isMade: (_, { coupon }) => !coupon?.code,
    failure: CartActions.removeCartCouponFailure,
  }),
  CART_SET_DAILY_PREFERENCE: changing<Request<"setDailyCartPreference">>({
    send: ({ preference, value }) => CartService.setDailyCartPreference(preference, value),
    success: CartActions.setDailyCartPreferenceSuccess,
    // Of the preferences, only "credit" is looked up in the cart, and any other counts as not
    // made. An absent credit equals a value other than "1".
    isMade: ({ preference, value }, cart) =>
      preference === "credit" && Boolean(cart.preference?.credit) === (value === "1"),
    failure: CartActions.setDailyCartPreferenceFailure,
  }),
  CART_SET_DAILY_DELIVERY_SLOT: changing<Request<"setDailyCartDeliverySlot">>({
    send: ({ groupIx, deliveryTimeSlotCode, deliveryDate }) =>
      CartService.setDailyCartDeliverySlot(groupIx, { deliveryTimeSlotCode, deliveryDate }),
    success: CartActions.setDailyCartDeliverySlotSuccess,
    failure: CartActions.setDailyCartDeliverySlotFailure,
    isMade: ({ groupIx, deliveryTimeSlotCode, deliveryDate }, cart) => {
      const slot = cart.deliverySlotGroup?.[groupIx];
      return slot?.deliveryTimeSlotCode === deliveryTimeSlotCode && slot.deliveryDate === deliveryDate;
    },
    isDoneByResolution: true,
  }),
  CART_SET_DAILY_SHIPPING_PREFERENCE: changing<Request<"setDailyCartShippingPreferences">>({
    send: ({ preference }) => CartService.setDailyCartShippingPreferences(preference),
    success: CartActions.setDailyCartShippingPreferencesSuccess,
    // The cart's preferences are first brought into the shape of a request, so that both sides use
    // the same codes. Absent means false on either side: wishes of `{a: true, b: false}` are met
    // by `{a: true}`. Codes that weren't asked for are ignored.
    isMade: ({ preference: { shippingPreferences: wishes } }, cart) => {
      const now = ShippingPreferencesUtil.dailyCreateRequestBody(cart.shippingPreferences);
      return Object.entries(wishes).every(([code, wish]) => (now[code] ?? false) === (wish ?? false));
    },
    failure: CartActions.setDailyCartShippingPreferencesFailure,
  }),
  CART_SET_DAILY_CHECKOUT_EXPERIENCE: changing<Request<"setDailyCheckoutExperience">>({
    send: ({ experience }, isPageCart) => CartService.setDailyCheckoutExperience(experience, isPageCart),
    success: CartActions.setDailyCheckoutExperienceSuccess,
    isMade: ({ experience }, cart) => experienceOf(cart) === experience,
    failure: CartActions.setDailyCheckoutExperienceFailure,
  }),
};

export function* cartSaga() {
  const { CART_GET_DATA, CART_CLEAR, CART_COUNT, CART_DAILY_CLOSE_HOME_VIDEO } = CartActionTypes;
  // An error that escapes from one member of `all` cancels the others, which is why `getCartCount`
  // and `dailyCloseHomeVideo` deal with failed requests themselves. `takeEvery` starts a worker
  // for each change, so a later one doesn't cancel an earlier one, as each may be a different
  // product.
  yield all([
    followOwner(cartBasket),
    takeNewest(CART_GET_DATA, (request: Request<"getCartData">, keep) => alone(getCartData(request, keep)), [
      CART_CLEAR,
    ]),
    ...Object.entries(changers).map(([type, change]) =>
      takeEvery(type, (request: never) => alone(change(request))),
    ),
    takeEvery(CART_COUNT, getCartCount),
    takeEvery(CART_DAILY_CLOSE_HOME_VIDEO, dailyCloseHomeVideo),
    dailyOrderSaga(),
  ]);
}
