/*
 * Builds the plain objects through which screens and the worker talk about the cart. A screen
 * dispatches a request with its data and, for most requests, an optional `onDone`; the worker
 * answers with the matching success action, which mostly carries a whole new cart, or with a
 * failure action where one exists. Nothing here calls the server or touches the store. Request
 * data sits under a key that depends on the action, such as `itemData` or `bundleData`, so creator
 * and reader must agree on that key as well as on the type.
 */
import { names } from "../../../src/store/names";
import type { ScreenState } from "../../../src/store/states";
import type { InstantCartData, InstantCouponNudge } from "./InstantCartData";
import type {
  BundleRequest,
  CustomizationQtyRequest,
  CustomizationRequest,
  DeliveryPreferenceRequest,
  DriverNoteRequest,
  DriverTipRequest,
  GiftItemsRequest,
  ItemRequest,
  PaymentMethodRequest,
  SkusRequest,
} from "./InstantCartService";

/**
 * Removals, quantities, bundles, customizations and the reset have no failure type, so nothing in
 * the store can depend on hearing of one. Except for the reset, their caller learns of it from
 * `onDone`, called with nothing.
 */
export const InstantCartActionTypes = names(
  "INSTANT_CART_GET_DATA",
  "INSTANT_CART_GET_DATA_SUCCESS",
  "INSTANT_CART_GET_DATA_FAILURE",
  "INSTANT_CART_ADD_PRODUCT",
  "INSTANT_CART_ADD_PRODUCT_SUCCESS",
  "INSTANT_CART_ADD_PRODUCT_FAILURE",
  "INSTANT_CART_REMOVE_PRODUCT",
  "INSTANT_CART_REMOVE_PRODUCT_SUCCESS",
  "INSTANT_CART_SET_DRIVER_TIP",
  "INSTANT_CART_SET_DRIVER_TIP_SUCCESS",
  "INSTANT_CART_SET_DRIVER_TIP_FAILURE",
  "INSTANT_CART_SET_DELIVERY_PREFERENCE",
  "INSTANT_CART_SET_DELIVERY_PREFERENCE_SUCCESS",
  "INSTANT_CART_SET_DELIVERY_PREFERENCE_FAILURE",
  "INSTANT_CART_SET_DRIVER_NOTE",
  "INSTANT_CART_SET_DRIVER_NOTE_SUCCESS",
  "INSTANT_CART_SET_DRIVER_NOTE_FAILURE",
  "INSTANT_CART_SET_PAYMENT_METHOD",
  "INSTANT_CART_SET_PAYMENT_METHOD_SUCCESS",
  "INSTANT_CART_SET_PAYMENT_METHOD_FAILURE",
  "INSTANT_CART_SET_ITEM_QTY",
  "INSTANT_CART_SET_ITEM_QTY_SUCCESS",
  "INSTANT_CART_SET_MULTIPLE_ITEM_QTY",
  "INSTANT_CART_SET_MULTIPLE_ITEM_QTY_SUCCESS",
  "INSTANT_CART_SET_SCREEN_STATE",
  "INSTANT_CART_RESET_SESSION",
  "INSTANT_CART_RESET_SESSION_SUCCESS",
  "INSTANT_CART_ADD_BUNDLE",
  "INSTANT_CART_ADD_BUNDLE_SUCCESS",
  "INSTANT_CART_SET_BUNDLE_QTY",
  "INSTANT_CART_SET_BUNDLE_QTY_SUCCESS",
  "INSTANT_CART_REMOVE_BUNDLE",
  "INSTANT_CART_REMOVE_BUNDLE_SUCCESS",
  "INSTANT_CART_ADD_CUSTOMIZATION",
  "INSTANT_CART_ADD_CUSTOMIZATION_SUCCESS",
  "INSTANT_CART_SET_CUSTOMIZATION_QTY",
  "INSTANT_CART_SET_CUSTOMIZATION_QTY_SUCCESS",
  "INSTANT_CART_REMOVE_CUSTOMIZATION",
  "INSTANT_CART_REMOVE_CUSTOMIZATION_SUCCESS",
  "INSTANT_CART_SHOW_TOAST",
  "INSTANT_CART_HIDE_TOAST",
  "INSTANT_SET_GIFT_ITEMS",
  "INSTANT_SET_GIFT_ITEMS_SUCCESS",
  "INSTANT_SET_GIFT_ITEMS_FAILURE",
  "INSTANT_GET_CART_COUPON_NUDGE",
  "INSTANT_GET_CART_COUPON_NUDGE_SUCCESS",
  "INSTANT_GET_CART_COUPON_NUDGE_FAILURE",
);
const Types = InstantCartActionTypes;

/**
 * Gets true and the whole new cart after success, and nothing after a failure. Preferences, notes, payment methods
 * and gifts bring no cart with them: the store has it.
 */
export type OnCartDone = (isDone?: true, cart?: InstantCartData) => void;

/**
 * Makes the creator of a success action that carries a cart:
 * `success(Types.INSTANT_CART_ADD_BUNDLE_SUCCESS)(cart)` gives that type with `cartData: cart`.
 * The `const` type parameter asks for the literal type instead of plain `string`, so that actions
 * can be told apart by it.
 */
const success =
  <const Type extends string>(type: Type) =>
  (cartData: InstantCartData) => ({ type, cartData });
/**
 * A failure made here carries only its type. The reason goes along in `getCartDataFailure` alone,
 * which is therefore written out by hand.
 */
const failure =
  <const Type extends string>(type: Type) =>
  () => ({ type });

export const InstantCartActions = {
  /** `onCartPage` also asks what the row of coupons says. */
  getCartData: (
    data?: { refresh?: true },
    isReload?: boolean,
    onDone?: OnCartDone,
    onCartPage?: boolean,
  ) => ({
    type: Types.INSTANT_CART_GET_DATA,
    data,
    isReload,
    onDone,
    onCartPage,
  }),
  // `onDone` travels inside the action as a function, so an action that has one can't be turned
  // into JSON and back whole.
  addToCart: (itemData: ItemRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_ADD_PRODUCT,
    itemData,
    onDone,
  }),
  // Names the product by its sku alone, so it can't say which of several lines is meant. For a
  // line that needs its `itemCode` there is `removeCustomizationFromCart`.
  removeFromCart: (itemData: Pick<ItemRequest, "sku">, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_REMOVE_PRODUCT,
    itemData,
    onDone,
  }),
  setItemQty: (itemQtyData: ItemRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_ITEM_QTY,
    itemQtyData,
    onDone,
  }),
  // The name is spelt the same way in the success action, so callers must keep to it. The data
  // shares the key `itemQtyData` with `setItemQty` but has another type: look at the action's type
  // before reading it.
  setMutipleItemQty: (itemQtyData: SkusRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_MULTIPLE_ITEM_QTY,
    itemQtyData,
    onDone,
  }),
  addBundleToCart: (bundleData: BundleRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_ADD_BUNDLE,
    bundleData,
    onDone,
  }),
  setBundleQty: (bundleQtyData: BundleRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_BUNDLE_QTY,
    bundleQtyData,
    onDone,
  }),
  removeBundleFromCart: (bundleData: Pick<BundleRequest, "bundleCode">, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_REMOVE_BUNDLE,
    bundleData,
    onDone,
  }),
  addCustomizationToCart: (customizationData: CustomizationRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_ADD_CUSTOMIZATION,
    customizationData,
    onDone,
  }),
  // The request has an `itemCode` beside the `sku`, since two lines of one product share the sku.
  setCustomizationQty: (customizationQtyData: CustomizationQtyRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_CUSTOMIZATION_QTY,
    customizationQtyData,
    onDone,
  }),
  removeCustomizationFromCart: (
    customizationData: Pick<CustomizationQtyRequest, "itemCode" | "sku">,
    onDone?: OnCartDone,
  ) => ({ type: Types.INSTANT_CART_REMOVE_CUSTOMIZATION, customizationData, onDone }),
  setDriverTip: (driverTipData: DriverTipRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_DRIVER_TIP,
    driverTipData,
    onDone,
  }),
  // The success action brings the store a whole cart, although `onDone` gets none. The same goes
  // for the note, the payment method and the gifts.
  setDeliveryPreference: (deliveryPreferenceData: DeliveryPreferenceRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_DELIVERY_PREFERENCE,
    deliveryPreferenceData,
    onDone,
  }),
  setDriverNote: (driverNoteData: DriverNoteRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_DRIVER_NOTE,
    driverNoteData,
    onDone,
  }),
  setPaymentMethod: (paymentMethodData: PaymentMethodRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_CART_SET_PAYMENT_METHOD,
    paymentMethodData,
    onDone,
  }),
  // This type and those of the coupon nudge don't begin with INSTANT_CART_, so a check for that
  // prefix would pass them by.
  setGiftItems: (giftItemsData: GiftItemsRequest, onDone?: OnCartDone) => ({
    type: Types.INSTANT_SET_GIFT_ITEMS,
    giftItemsData,
    onDone,
  }),
  // Has neither data nor `onDone`: the answer comes only as a success or failure action.
  getCartCouponNudge: () => ({ type: Types.INSTANT_GET_CART_COUPON_NUDGE }),
  resetSession: () => ({ type: Types.INSTANT_CART_RESET_SESSION }),
  setCartScreenState: (screenState: ScreenState) => ({
    type: Types.INSTANT_CART_SET_SCREEN_STATE,
    screenState,
  }),

  // From here on for the worker.
  getCartDataSuccess: success(Types.INSTANT_CART_GET_DATA_SUCCESS),
  getCartDataFailure: (message: string) => ({ type: Types.INSTANT_CART_GET_DATA_FAILURE, message }),
  addToCartSuccess: success(Types.INSTANT_CART_ADD_PRODUCT_SUCCESS),
  addToCartFailure: failure(Types.INSTANT_CART_ADD_PRODUCT_FAILURE),
  removeFromCartSuccess: success(Types.INSTANT_CART_REMOVE_PRODUCT_SUCCESS),
  setItemQtySuccess: success(Types.INSTANT_CART_SET_ITEM_QTY_SUCCESS),
  setMutipleItemQtySuccess: success(Types.INSTANT_CART_SET_MULTIPLE_ITEM_QTY_SUCCESS),
  addBundleToCartSuccess: success(Types.INSTANT_CART_ADD_BUNDLE_SUCCESS),
  setBundleQtySuccess: success(Types.INSTANT_CART_SET_BUNDLE_QTY_SUCCESS),
  removeBundleFromCartSuccess: success(Types.INSTANT_CART_REMOVE_BUNDLE_SUCCESS),
  addCustomizationToCartSuccess: success(Types.INSTANT_CART_ADD_CUSTOMIZATION_SUCCESS),
  setCustomizationQtySuccess: success(Types.INSTANT_CART_SET_CUSTOMIZATION_QTY_SUCCESS),
  removeCustomizationFromCartSuccess: success(Types.INSTANT_CART_REMOVE_CUSTOMIZATION_SUCCESS),
  setDriverTipSuccess: success(Types.INSTANT_CART_SET_DRIVER_TIP_SUCCESS),
  setDriverTipFailure: failure(Types.INSTANT_CART_SET_DRIVER_TIP_FAILURE),
  setDeliveryPreferenceSuccess: success(Types.INSTANT_CART_SET_DELIVERY_PREFERENCE_SUCCESS),
  setDeliveryPreferenceFailure: failure(Types.INSTANT_CART_SET_DELIVERY_PREFERENCE_FAILURE),
  setDriverNoteSuccess: success(Types.INSTANT_CART_SET_DRIVER_NOTE_SUCCESS),
  setDriverNoteFailure: failure(Types.INSTANT_CART_SET_DRIVER_NOTE_FAILURE),
  setPaymentMethodSuccess: success(Types.INSTANT_CART_SET_PAYMENT_METHOD_SUCCESS),
  setPaymentMethodFailure: failure(Types.INSTANT_CART_SET_PAYMENT_METHOD_FAILURE),
  setGiftItemsSuccess: success(Types.INSTANT_SET_GIFT_ITEMS_SUCCESS),
  setGiftItemsFailure: failure(Types.INSTANT_SET_GIFT_ITEMS_FAILURE),
  resetSessionSuccess: success(Types.INSTANT_CART_RESET_SESSION_SUCCESS),
  // Carries a nudge under `cartCouponNudge` and no cart, so `success` can't make it.
  getCartCouponNudgeSuccess: (cartCouponNudge: InstantCouponNudge) => ({
    type: Types.INSTANT_GET_CART_COUPON_NUDGE_SUCCESS,
    cartCouponNudge,
  }),
  getCartCouponNudgeFailure: failure(Types.INSTANT_GET_CART_COUPON_NUDGE_FAILURE),
};
