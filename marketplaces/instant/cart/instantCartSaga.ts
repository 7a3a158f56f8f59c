/*
 * Carries the instant cart's requests to the server and puts the resulting carts into the store.
 * Loads and changes both go through `instantBasket`, which gives no result once the cart belongs
 * to somebody else; the saga then ends without telling anyone. Changes share one generator, and a
 * table says how to send each kind and how to recognise it in a cart that was read again after a
 * lost answer. The store is updated before `onDone` is called, and popups and toasts of a change
 * come last. Coupons are fetched on the side, outside the basket.
 */
import type { UnknownAction } from "redux";
import { all, call, put, select, takeEvery } from "redux-saga/effects";
import { alone } from "../../../src/api/alone";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { showGenericError } from "../../../src/api/showGenericError";
import { type Keep, takeNewest } from "../../../src/api/takeNewest";
import type { ChangeEnd } from "../../../src/basket/Basket";
import { followOwner } from "../../../src/basket/followOwner";
import { CartActionTypes } from "../../../src/cart/CartActions";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import type { AppState } from "../../../src/store/AppState";
import { isSameData } from "../../../src/utils/isSameData";
import { present } from "../../../src/utils/present";
import { countOf } from "./countOf";
import { InstantCartActions, InstantCartActionTypes, type OnCartDone } from "./InstantCartActions";
import type { InstantCartData, InstantCouponNudge } from "./InstantCartData";
import { InstantCartService, instantBasket, isInstantCart } from "./InstantCartService";
import { instantShowCartPopupMessage, instantShowCartSnackbar } from "./instantUtils";

type Request<Name extends keyof typeof InstantCartActions> = ReturnType<(typeof InstantCartActions)[Name]>;

function* getCartData({ data, onDone, onCartPage }: Request<"getCartData">, keep: Keep) {
  let cart: InstantCartData | undefined;
  // The default is needed for a reply that arrives without an error and still isn't a cart.
  let message = getDefaultApiError();
  try {
    cart = yield call([instantBasket, instantBasket.load], () => InstantCartService.getCartData(data));
    // An undefined result is no failure: the load has lost its owner, so neither the store nor
    // `onDone` hears of it.
    if (cart === undefined) return;
  } catch (error) {
    message = getDefaultApiError(error);
  }
  // An error leaves `cart` undefined, so a thrown failure and a malformed reply meet in this one
  // branch.
  if (!isInstantCart(cart)) {
    yield keep(InstantCartActions.getCartDataFailure(message));
    onDone?.();
    return;
  }
  // The coupons are asked for only once there is a valid cart, and only for the cart's own screen.
  if (onCartPage) yield put(InstantCartActions.getCartCouponNudge());
  const storing = keep(InstantCartActions.getCartDataSuccess(cart));
  // A newer load brings the same message again.
  if (storing) instantShowCartPopupMessage(cart);
  // Where a newer load has taken over, there is nothing to store and this passes straight on. The
  // caller still gets its cart.
  yield storing;
  onDone?.(true, cart);
}

interface Change<Action> {
  send: (request: Action) => Promise<{ data: InstantCartData }>;
  success: (cart: InstantCartData) => UnknownAction;
  /**
   * Optional, as the alert and `onDone` already tell of a failure; it is for kinds whose failure
   * has an action too.
   */
  failure?: () => UnknownAction;
  /** Whether a cart has the change, where its answer was lost. `before` is the one that it was made to. */
  isMade?: (cart: InstantCartData, request: Action, before: InstantCartData) => boolean;
  /** The customer hears of it from whoever asked. */
  isSilent?: boolean;
  /** Its answer's toast shows, too. */
  hasToast?: boolean;
  /** Who asked gets no cart. */
  isBrief?: boolean;
  /** Nothing is ordered before the cart is known, where neither the answer nor the cart was heard of. */
  isVital?: boolean;
}

/**
 * Builds the saga for one kind of change. There are three endings: no `end` at all, which is
 * silent; an answer without a failure, which is a success; and anything else, which is a failure,
 * even if a cart came along with it.
 */
const changing = <Action extends { onDone?: OnCartDone }>(change: Change<Action>) =>
  function* (request: Action) {
    const { onDone } = request;
    // This is taken before sending, because additions are judged by the difference: with 2 before
    // and 1 added, the cart has to show 3.
    const before: InstantCartData = yield select(({ instantCart }: AppState) => instantCart.cartData);
    // The second function is for a cart read again after a lost answer. A kind without `isMade`
    // yields false, so its change is then taken as not made.
    const end: ChangeEnd<InstantCartData> | undefined = yield call(
      [instantBasket, instantBasket.change],
      () => change.send(request),
      (cart: InstantCartData) => change.isMade?.(cart, request, before) ?? false,
    );
    // The cart is another customer's by now, or that of another shop: there is nobody to tell.
    if (!end) return;
    // Read again after a failure, it is the newest there is, too.
    if (end.answer) yield put(change.success(end.answer));
    if (!end.answer || end.failure) {
      if (!change.isSilent) showGenericError(getDefaultApiError(end.failure));
      if (change.failure) yield put(change.failure());
      // After a refusal the server has said that it didn't make the change, so the known cart
      // still holds. With any other failure and no cart, the payment on the server is uncertain,
      // and a reload puts the screen into its reloading state until that is settled.
      if (change.isVital && !end.answer && !isRefusal(end.failure)) {
        yield put(InstantCartActions.getCartData({ refresh: true }, true));
      }
      // Called without arguments, this is how a caller tells failure from success.
      onDone?.();
      return;
    }
    const cart = end.answer;
    // The store has the new cart by now, so a caller may read it from there when it gets only
    // `true`.
    if (change.isBrief) onDone?.(true);
    else onDone?.(true, cart);
    if (!change.isSilent) instantShowCartPopupMessage(cart);
    if (change.hasToast) instantShowCartSnackbar(cart);
  };

/**
 * Without an `itemCode` it adds up the product's lines: cakes of 2 under code a and 3 under code b
 * give 5, and asking for code a gives 2. Free items count as 0, so a gift doesn't make an addition
 * look larger than it was.
 */
const quantityOf = ({ items }: InstantCartData, wanted: { sku: string; itemCode?: string }) =>
  countOf(
    present(items).filter(
      ({ sku, itemCode }) => sku === wanted.sku && (!wanted.itemCode || itemCode === wanted.itemCode),
    ),
  );

/** How many a cart has of a product as it is chosen. Other choices give a line another code, or that of one before. */
const chosenSo = (
  { items }: InstantCartData,
  { sku, modifiers = [] }: { sku: string; modifiers?: readonly string[] },
  except = "",
) =>
  countOf(
    present(items).filter(({ selectedModifiers = [], ...line }) => {
      // Both lists are copied before sorting, since `sort` works in place and would reorder the
      // store's and the request's own arrays. Sorted, x and y in either order are the same choice.
      const isSame = isSameData([...selectedModifiers].sort(), [...modifiers].sort());
      return line.sku === sku && isSame && line.itemCode !== except;
    }),
  );

/**
 * A bundle that isn't in the cart counts as 0, so a removal and a first addition can be checked in
 * the same way as other quantities.
 */
const bundlesOf = ({ bundles }: InstantCartData, wanted: { bundleCode: string }) =>
  present(bundles).find(({ bundleCode }) => bundleCode === wanted.bundleCode)?.qty ?? 0;

/**
 * The keys are the action types that the saga listens for: an entry added here gets its watcher
 * below without further wiring.
 */
const changers = {
  INSTANT_CART_ADD_PRODUCT: changing<Request<"addToCart">>({
    send: ({ itemData }) => InstantCartService.addToCart(itemData),
    success: InstantCartActions.addToCartSuccess,
    failure: InstantCartActions.addToCartFailure,
    // The sum has to match exactly. With 2 before and 1 added, a cart of 3 proves the addition,
    // while 2 or 4 doesn't.
    isMade: (cart, { itemData }, before) =>
      quantityOf(cart, itemData) === quantityOf(before, itemData) + itemData.qty,
    hasToast: true,
  }),
  INSTANT_CART_REMOVE_PRODUCT: changing<Request<"removeFromCart">>({
    send: ({ itemData }) => InstantCartService.removeFromCart(itemData),
    success: InstantCartActions.removeFromCartSuccess,
    isMade: (cart, { itemData }) => quantityOf(cart, itemData) === 0,
    hasToast: true,
  }),
  INSTANT_CART_SET_ITEM_QTY: changing<Request<"setItemQty">>({
    send: ({ itemQtyData }) => InstantCartService.setItemQty(itemQtyData),
    success: InstantCartActions.setItemQtySuccess,
    // A set quantity is absolute, so the earlier cart plays no part here.
    isMade: (cart, { itemQtyData }) => quantityOf(cart, itemQtyData) === itemQtyData.qty,
    hasToast: true,
  }),
  INSTANT_CART_SET_MULTIPLE_ITEM_QTY: changing<Request<"setMutipleItemQty">>({
    send: ({ itemQtyData }) => InstantCartService.setMultipleItemQty(itemQtyData),
    success: InstantCartActions.setMutipleItemQtySuccess,
    // One item that doesn't match makes the whole request count as not made. Lines are compared by
    // their choices, because these requests are matched without an item code.
    isMade: (cart, { itemQtyData }) => itemQtyData.skus.every((item) => chosenSo(cart, item) === item.qty),
    isSilent: true,
  }),
  INSTANT_CART_ADD_BUNDLE: changing<Request<"addBundleToCart">>({
    send: ({ bundleData }) => InstantCartService.addBundleToCart(bundleData),
    success: InstantCartActions.addBundleToCartSuccess,
    isMade: (cart, { bundleData }, before) =>
      bundlesOf(cart, bundleData) === bundlesOf(before, bundleData) + bundleData.qty,
    hasToast: true,
  }),
  INSTANT_CART_SET_BUNDLE_QTY: changing<Request<"setBundleQty">>({
    send: ({ bundleQtyData }) => InstantCartService.setBundldeQty(bundleQtyData),
    success: InstantCartActions.setBundleQtySuccess,
    isMade: (cart, { bundleQtyData }) => bundlesOf(cart, bundleQtyData) === bundleQtyData.qty,
    hasToast: true,
  }),
  INSTANT_CART_REMOVE_BUNDLE: changing<Request<"removeBundleFromCart">>({
    send: ({ bundleData }) => InstantCartService.removeBundleFromCart(bundleData),
    success: InstantCartActions.removeBundleFromCartSuccess,
    isMade: (cart, { bundleData }) => bundlesOf(cart, bundleData) === 0,
    hasToast: true,
  }),
  INSTANT_CART_ADD_CUSTOMIZATION: changing<Request<"addCustomizationToCart">>({
    send: ({ customizationData }) => InstantCartService.addCustomizationToCart(customizationData),
    success: InstantCartActions.addCustomizationToCartSuccess,
    // The comparison covers the whole product, since the new choice may get a line of its own or
    // join one that is there. Either way the total grows by `qty`.
    isMade: (cart, { customizationData: { sku, qty } }, before) =>
      quantityOf(cart, { sku }) === quantityOf(before, { sku }) + qty,
  }),
  INSTANT_CART_SET_CUSTOMIZATION_QTY: changing<Request<"setCustomizationQty">>({
    send: ({ customizationQtyData }) => InstantCartService.setCustomizationQty(customizationQtyData),
    success: InstantCartActions.setCustomizationQtySuccess,
    // New choices can merge the line with another one. If A has 1 with z and B has 1 with x and y,
    // setting A to 2 with x and y must give 1 + 2 = 3. The line's own earlier quantity is left
    // out, as the new one replaces it. Without `modifiers` the line keeps its choice, and its
    // quantity is compared directly.
    isMade: (cart, { customizationQtyData: wanted }, before) =>
      wanted.modifiers
        ? chosenSo(cart, wanted) === chosenSo(before, wanted, wanted.itemCode) + wanted.qty
        : quantityOf(cart, wanted) === wanted.qty,
  }),
  INSTANT_CART_REMOVE_CUSTOMIZATION: changing<Request<"removeCustomizationFromCart">>({
    send: ({ customizationData }) => InstantCartService.removeCustomizationFromCart(customizationData),
    success: InstantCartActions.removeCustomizationFromCartSuccess,
    isMade: (cart, { customizationData }) => quantityOf(cart, customizationData) === 0,
  }),
  INSTANT_CART_SET_DRIVER_TIP: changing<Request<"setDriverTip">>({
    send: ({ driverTipData }) => InstantCartService.setDriverTip(driverTipData),
    success: InstantCartActions.setDriverTipSuccess,
    failure: InstantCartActions.setDriverTipFailure,
    // A cart without tip details counts as a tip of 0, so taking the tip away can be recognised
    // too.
    isMade: ({ driverTipDetails }, { driverTipData }) =>
      (driverTipDetails?.amount ?? 0) === driverTipData.driverTip,
  }),
  INSTANT_CART_SET_DELIVERY_PREFERENCE: changing<Request<"setDeliveryPreference">>({
    send: ({ deliveryPreferenceData }) => InstantCartService.setDeliveryPreference(deliveryPreferenceData),
    success: InstantCartActions.setDeliveryPreferenceSuccess,
    failure: InstantCartActions.setDeliveryPreferenceFailure,
    // The cart's own list decides what is compared. A preference that the request doesn't name is
    // expected to be off, as is one that comes without a value.
    isMade: (cart, { deliveryPreferenceData: { deliveryPreferences } }) =>
      present(cart.deliveryPreferences).every(
        ({ code, value = false }) => value === (deliveryPreferences[code] ?? false),
      ),
    isBrief: true,
  }),
  INSTANT_CART_SET_DRIVER_NOTE: changing<Request<"setDriverNote">>({
    send: ({ driverNoteData }) => InstantCartService.setDriverNote(driverNoteData),
    success: InstantCartActions.setDriverNoteSuccess,
    failure: InstantCartActions.setDriverNoteFailure,
    // A cart without a note equals an emptied one, so clearing the note is recognised as well.
    isMade: ({ driverNotes }, { driverNoteData }) => (driverNotes ?? "") === driverNoteData.driverNotes,
    isBrief: true,
  }),
  INSTANT_CART_SET_PAYMENT_METHOD: changing<Request<"setPaymentMethod">>({
    send: ({ paymentMethodData }) => InstantCartService.setPaymentMethod(paymentMethodData),
    success: InstantCartActions.setPaymentMethodSuccess,
    failure: InstantCartActions.setPaymentMethodFailure,
    // Missing, empty and zero are taken as the same, so a request for no credits matches a cart
    // that leaves `walletAmount` out. The card's mask isn't compared.
    isMade: (cart, { paymentMethodData }) =>
      (["paymentMethodCode", "paymentToken", "walletAmount"] as const).every(
        (field) => (cart[field] || "") === (paymentMethodData[field] || ""),
      ),
    isBrief: true,
    isVital: true,
  }),
  INSTANT_SET_GIFT_ITEMS: changing<Request<"setGiftItems">>({
    send: ({ giftItemsData }) => InstantCartService.selectGiftItems(giftItemsData),
    success: InstantCartActions.setGiftItemsSuccess,
    failure: InstantCartActions.setGiftItemsFailure,
    // It works in both directions: an item still selected that wasn't asked for counts against the
    // change, just like a wanted one that isn't selected.
    isMade: ({ giftingPage }, { giftItemsData }) =>
      present(giftingPage?.items).every(
        ({ sku, isSelected = false }) => isSelected === giftItemsData.items.includes(sku),
      ),
    isBrief: true,
  }),

  // Only three fields are passed on, so anything else in the reply stays out of the store. A
  // failure shows no alert, and the cart itself isn't touched by it.
  *INSTANT_GET_CART_COUPON_NUDGE() {
    try {
      const { data }: { data?: InstantCouponNudge } = yield call(InstantCartService.getCouponNudge);
      const { cartNudgeText, cartNudgeTextColor, cartNudgeBgColor } = data ?? {};
      yield put(
        InstantCartActions.getCartCouponNudgeSuccess({ cartNudgeText, cartNudgeTextColor, cartNudgeBgColor }),
      );
    } catch {
      yield put(InstantCartActions.getCartCouponNudgeFailure());
    }
  },
  *INSTANT_CART_RESET_SESSION() {
    const end: ChangeEnd<InstantCartData> | undefined = yield call(
      [instantBasket, instantBasket.change],
      InstantCartService.resetSession,
    );
    if (!end) return;
    // A cart that comes with a failure isn't taken as a reset session. The session is then read
    // again, so the store shows what the server really has, and no alert is raised for the failed
    // reset.
    if (end.answer && !end.failure) {
      yield put(InstantCartActions.resetSessionSuccess(end.answer));
      instantShowCartPopupMessage(end.answer);
    } else yield put(InstantCartActions.getCartData({ refresh: true }, true));
  },
};

/**
 * Loads are limited to the newest one, and a cleared cart ends them. Changes are taken up one and
 * all, as dropping one would lose something the customer did; `instantBasket` sees to their order.
 */
export function* instantCartSaga() {
  yield all([
    followOwner(instantBasket),
    takeNewest(
      InstantCartActionTypes.INSTANT_CART_GET_DATA,
      (request: Request<"getCartData">, keep) => alone(getCartData(request, keep)),
      [CartActionTypes.CART_CLEAR],
    ),
    ...Object.entries(changers).map(([type, change]) =>
      takeEvery(type, (request: never) => alone(change(request))),
    ),
    // What a guest has in the cart after a sign-out.
    takeEvery(CartActionTypes.CART_CLEAR, function* () {
      // The reducer has emptied the cart before this runs, so the load fills a blank one. In
      // another marketplace nothing is asked for.
      if (Marketplace.isInstant()) yield put(InstantCartActions.getCartData({}));
    }),
  ]);
}
