/*
 * Names the actions of the cart and builds them; nothing is carried out here. A request carries
 * its parameters and often a callback, and most have a counterpart for success that brings the
 * whole cart, or for failure, which mostly brings nothing but its type. Three small factories
 * build the creators that share a shape, and the others are written out. Parameters are
 * positional, so their order matters to every caller.
 */
import type { DailyOrderAnswer } from "../../marketplaces/daily/first/DailyCartData";
import type { ParentContext } from "../kit/ProductBox/ParentContext";
import { names } from "../store/names";
import type { CartData, ResolutionData } from "./CartData";

/**
 * The keys of this object are the only types that the factories below accept, so a misspelt name
 * fails to compile. The factories use the key itself as the type while the written-out creators
 * use the value, so both have to be the same string.
 */
export const CartActionTypes = names(
  "CART_ADD_PRODUCT",
  "CART_ADD_PRODUCT_DAILY_RECOMMENDATIONS",
  "CART_ADD_PRODUCT_SUCCESS",
  "CART_ADD_PRODUCT_FAILURE",
  "CART_ADD_PRODUCT_TO_SAVED_CART",
  "CART_ADD_PRODUCT_TO_SAVED_CART_SUCCESS",
  "CART_GET_DATA",
  "CART_GET_DATA_SUCCESS",
  "CART_GET_DATA_FAILURE",
  "CART_SET_ITEM_QUANTITY",
  "CART_SET_ITEM_QUANTITY_SUCCESS",
  "CART_DELETE_ITEM",
  "CART_DELETE_ITEM_SUCCESS",
  "CART_APPLY_COUPON",
  "CART_APPLY_COUPON_SUCCESS",
  "CART_APPLY_COUPON_FAILURE",
  "CART_REMOVE_COUPON",
  "CART_REMOVE_COUPON_SUCCESS",
  "CART_REMOVE_COUPON_FAILURE",
  "CART_MOVE_ITEM_TO_SAVED_CART",
  "CART_MOVE_ITEM_TO_SAVED_CART_SUCCESS",
  "CART_MOVE_ITEM_TO_SAVED_CART_FAILURE",
  "CART_MOVE_SAVED_CART_ITEM_TO_CART",
  "CART_MOVE_SAVED_CART_ITEM_TO_CART_SUCCESS",
  "CART_DELETE_SAVED_CART_ITEM",
  "CART_DELETE_SAVED_CART_ITEM_SUCCESS",
  "CART_SET_SELECTED_FREEBIE",
  "CART_SET_SELECTED_FREEBIE_SUCCESS",
  "CART_CLEAR_MESSAGE",
  "CART_CLEAR_SCREEN_STATE",
  "CART_CLEAR",
  "CART_COUNT",
  "CART_COUNT_SUCCESS",
  "CART_ATTACH_DIGITAL_ATTACHMENTS",
  "CART_ATTACH_DIGITAL_ATTACHMENTS_SUCCESS",
  "CART_ADD_MULTIPLE_PRODUCTS",
  "CART_ADD_MULTIPLE_PRODUCTS_SUCCESS",
  "CART_SET_DAILY_PREFERENCE",
  "CART_SET_DAILY_PREFERENCE_SUCCESS",
  "CART_SET_DAILY_PREFERENCE_FAILURE",
  "CART_SET_DAILY_DELIVERY_SLOT",
  "CART_SET_DAILY_DELIVERY_SLOT_SUCCESS",
  "CART_SET_DAILY_DELIVERY_SLOT_FAILURE",
  "CART_SET_DAILY_SHIPPING_PREFERENCE",
  "CART_SET_DAILY_SHIPPING_PREFERENCE_SUCCESS",
  "CART_SET_DAILY_SHIPPING_PREFERENCE_FAILURE",
  "CART_SET_DAILY_CHECKOUT_EXPERIENCE",
  "CART_SET_DAILY_CHECKOUT_EXPERIENCE_SUCCESS",
  "CART_SET_DAILY_CHECKOUT_EXPERIENCE_FAILURE",
  "CART_DAILY_PLACE_ORDER",
  "CART_DAILY_PLACE_ORDER_SUCCESS",
  "CART_DAILY_PLACE_ORDER_FAILURE",
  "CART_DAILY_GET_PLACE_ORDER_STATUS",
  "CART_DAILY_ORDER_LOST",
  "CART_SET_RESOLUTION",
  "CART_SET_CART_SCREEN_VISIBLE_STATE",
  "CART_DAILY_CLOSE_HOME_VIDEO",
  "CART_DAILY_CLEAR_HOME_VIDEO",
  "CART_SET_ITEM_ZUVIRA",
  "CART_SET_ITEM_ZUVIRA_SUCCESS",
  "CART_SET_VIP_PUSH_SHOWN",
  "CART_SET_ONE_DAY_PUSH_SHOWN",
);

/** Gets true once the cart is as wished, and nothing when that failed. */
export type OnDone = (isDone?: true) => void;

/**
 * Kept apart from the data below: this says where the product was added from, not what is added.
 */
export interface AddOptions {
  parentContext?: ParentContext;
}

/** What goes to the cart with a product. */
export interface AddData {
  /** The offer codes of the chosen plans. */
  attachments?: readonly string[];
  /**
   * Optional like its neighbours, so an add without any extras can leave out the whole object.
   */
  isZuviraSelected?: boolean;
  storeCode?: string;
}

/**
 * Gets the server's answer about the order, where OnDone only learns that something worked.
 */
type OrderPlaced = (order: DailyOrderAnswer) => void;
/**
 * The redirect may be missing, but the order number is there in any case, and it is what
 * dailyCartGetPlaceOrderStatus needs to ask about the order.
 */
type OnThreeDSecure = (redirect: string | undefined, orderNumber: string) => void;

/**
 * Called once with a type while the module loads; the function it returns then makes a new action
 * on each call. The const type parameter keeps the exact name, so that the type of an action tells
 * which one it is. For example, clear() gives { type: "CART_CLEAR" }.
 */
const plain =
  <const Type extends keyof typeof CartActionTypes>(type: Type) =>
  () => ({ type });

/** Every change is answered with the whole cart, which the slice takes over. */
const withCart =
  <const Type extends keyof typeof CartActionTypes>(type: Type) =>
  (cartData: CartData) => ({ type, cartData });

/**
 * For the two ways of adding that differ in their type alone. addToCart("a1", 2) gives the type
 * "CART_ADD_PRODUCT" with offerCode "a1" and quantity 2; options, onDone and data are there as
 * undefined.
 */
const adding =
  <const Type extends keyof typeof CartActionTypes>(type: Type) =>
  (offerCode: string, quantity: number, options?: AddOptions, onDone?: OnDone, data?: AddData) => ({
    type,
    offerCode,
    quantity,
    options,
    onDone,
    data,
  });

/**
 * The first part is for screens, the part after the worker's remark for whoever answers them. A
 * new request usually needs an entry in both, and its names in the list above.
 */
export const CartActions = {
  // All parameters are optional and none gets a default, so getCartData() leaves the flags
  // undefined. Unlike most requests it has two callbacks, one that may get the cart and one that
  // gets the reason for the failure.
  getCartData: (
    dismissMessages?: boolean,
    isReloading?: boolean,
    onSuccess?: (cart?: CartData) => void,
    onFailure?: (message: string) => void,
    isPageCart?: boolean,
  ) => ({
    type: CartActionTypes.CART_GET_DATA,
    dismissMessages,
    isReloading,
    onSuccess,
    onFailure,
    isPageCart,
  }),
  addToCart: adding("CART_ADD_PRODUCT"),
  addToCartFromDailyRecommendations: adding("CART_ADD_PRODUCT_DAILY_RECOMMENDATIONS"),
  // Takes no quantities, only the codes.
  addMultipleProducts: (offerCodes: readonly string[], options?: AddOptions, onDone?: OnDone) => ({
    type: CartActionTypes.CART_ADD_MULTIPLE_PRODUCTS,
    offerCodes,
    options,
    onDone,
  }),
  // The store code is a parameter of its own here, while the creators for adding to the cart take
  // it within their data.
  addToSavedCart: (offerCode: string, options?: AddOptions, onDone?: OnDone, storeCode?: string) => ({
    type: CartActionTypes.CART_ADD_PRODUCT_TO_SAVED_CART,
    offerCode,
    options,
    onDone,
    storeCode,
  }),
  // The quantity is the new total and not a step. The slot group comes after the callback, so a
  // caller without a callback has to pass undefined in its place: setCartItemQuantity("a1", 3,
  // undefined, 1).
  setCartItemQuantity: (
    offerCode: string,
    quantity: number,
    onDone?: OnDone,
    dailyDeliverySlotGroupIx?: number,
  ) => ({
    type: CartActionTypes.CART_SET_ITEM_QUANTITY,
    offerCode,
    quantity,
    onDone,
    dailyDeliverySlotGroupIx,
  }),
  // The slot group is the third parameter here but the fourth above, as there is no quantity.
  deleteCartItem: (offerCode: string, onDone?: OnDone, dailyDeliverySlotGroupIx?: number) => ({
    type: CartActionTypes.CART_DELETE_ITEM,
    offerCode,
    onDone,
    dailyDeliverySlotGroupIx,
  }),
  // Names the line by its offer code alone, with neither a quantity nor a slot group.
  moveCartItemToSavedCart: (offerCode: string, onDone?: OnDone) => ({
    type: CartActionTypes.CART_MOVE_ITEM_TO_SAVED_CART,
    offerCode,
    onDone,
  }),
  // The way back, with the same parameters but a type of its own.
  moveSavedCartItemToCart: (offerCode: string, onDone?: OnDone) => ({
    type: CartActionTypes.CART_MOVE_SAVED_CART_ITEM_TO_CART,
    offerCode,
    onDone,
  }),
  // For saved lines only; a line in the cart itself goes through deleteCartItem.
  deleteSavedCartItem: (offerCode: string, onDone?: OnDone) => ({
    type: CartActionTypes.CART_DELETE_SAVED_CART_ITEM,
    offerCode,
    onDone,
  }),
  /** A refused code comes back with the cart; an alert repeats the reason where the field is not in sight. */
  applyCartCoupon: (couponCode: string, shouldShowErrorInAlert?: boolean) => ({
    type: CartActionTypes.CART_APPLY_COUPON,
    couponCode,
    shouldShowErrorInAlert,
  }),
  removeCartCoupon: plain("CART_REMOVE_COUPON"),
  // Takes one code, as the customer has one gift out of a choice.
  setSelectedFreebie: (offerCode: string, onDone?: OnDone) => ({
    type: CartActionTypes.CART_SET_SELECTED_FREEBIE,
    offerCode,
    onDone,
  }),
  // The codes come wrapped in an object, so they end up in action.attachments.attachments. The
  // data for adding a product holds the bare list instead.
  attachDigitalAttachments: (
    offerCode: string,
    attachments: { attachments: readonly string[] },
    onDone?: OnDone,
  ) => ({ type: CartActionTypes.CART_ATTACH_DIGITAL_ATTACHMENTS, offerCode, attachments, onDone }),
  /** The coupon of a single line. */
  setCartItemZuvira: (data: Readonly<Record<string, unknown>>, onDone?: OnDone) => ({
    type: CartActionTypes.CART_SET_ITEM_ZUVIRA,
    data,
    onDone,
  }),
  getCartCount: plain("CART_COUNT"),

  // Any preference goes through here by its name, so the compiler can't check that the value fits
  // it. There is no callback: the outcome shows in the state alone.
  setDailyCartPreference: (preference: string, value: unknown) => ({
    type: CartActionTypes.CART_SET_DAILY_PREFERENCE,
    preference,
    value,
  }),
  // A slot is named by its code and its date together, for one group of the cart. The code and the
  // date are both strings, so swapping them would still compile.
  setDailyCartDeliverySlot: (
    groupIx: number,
    deliveryTimeSlotCode: string,
    deliveryDate: string,
    onDone?: OnDone,
  ) => ({
    type: CartActionTypes.CART_SET_DAILY_DELIVERY_SLOT,
    groupIx,
    deliveryTimeSlotCode,
    deliveryDate,
    onDone,
  }),
  // Takes the preferences under a key of their own, and several can go in one action. A null is
  // allowed beside true and false.
  setDailyCartShippingPreferences: (
    preference: { shippingPreferences: Readonly<Record<string, boolean | null>> },
    onDone?: OnDone,
  ) => ({
    type: CartActionTypes.CART_SET_DAILY_SHIPPING_PREFERENCE,
    preference,
    onDone,
  }),
  // The callback is for success only and gets no argument, so a caller can't learn of a failure
  // through it.
  setDailyCheckoutExperience: (experience: string, onSuccess?: () => void) => ({
    type: CartActionTypes.CART_SET_DAILY_CHECKOUT_EXPERIENCE,
    experience,
    onSuccess,
  }),
  // The cvv travels beside the order's data and not within it. Two outcomes have a callback, an
  // order that is placed and one that needs 3-D Secure first; a failure has none and is told by
  // dailyCartPlaceOrderFailure.
  dailyCartPlaceOrder: (
    orderInfo: { paymentId?: unknown },
    cvv: string,
    onSuccess?: OrderPlaced,
    onThreeDSecure?: OnThreeDSecure,
  ) => ({ type: CartActionTypes.CART_DAILY_PLACE_ORDER, orderInfo, cvv, onSuccess, onThreeDSecure }),
  // Takes the cvv and both callbacks again, so that asking about an order can end in the same two
  // ways as placing it.
  dailyCartGetPlaceOrderStatus: (
    orderNumber: string,
    cvv: string,
    onSuccess?: OrderPlaced,
    onThreeDSecure?: OnThreeDSecure,
  ) => ({
    type: CartActionTypes.CART_DAILY_GET_PLACE_ORDER_STATUS,
    orderNumber,
    cvv,
    onSuccess,
    onThreeDSecure,
  }),
  // Says which video was closed, with the data that goes along. dailyClearHomeVideo below takes
  // nothing and has a type of its own.
  dailyCloseHomeVideo: (code: string, data: Readonly<Record<string, unknown>>) => ({
    type: CartActionTypes.CART_DAILY_CLOSE_HOME_VIDEO,
    code,
    data,
  }),

  // Carries the state itself and doesn't toggle, so repeating it does no harm.
  setCartScreenVisibleState: (isVisible: boolean) => ({
    type: CartActionTypes.CART_SET_CART_SCREEN_VISIBLE_STATE,
    isVisible,
  }),
  setVipPushShown: plain("CART_SET_VIP_PUSH_SHOWN"),
  setOneDayPushShown: plain("CART_SET_ONE_DAY_PUSH_SHOWN"),
  clearMessage: plain("CART_CLEAR_MESSAGE"),
  clearScreenState: plain("CART_CLEAR_SCREEN_STATE"),
  clear: plain("CART_CLEAR"),

  // From here on for the worker.
  getCartDataSuccess: withCart("CART_GET_DATA_SUCCESS"),
  // The one failure here that brings its reason along; the others consist of their type.
  getCartDataFailure: (message: string) => ({ type: CartActionTypes.CART_GET_DATA_FAILURE, message }),
  addToCartSuccess: withCart("CART_ADD_PRODUCT_SUCCESS"),
  addToCartFailure: plain("CART_ADD_PRODUCT_FAILURE"),
  addMultipleProductsSuccess: withCart("CART_ADD_MULTIPLE_PRODUCTS_SUCCESS"),
  addToSavedCartSuccess: withCart("CART_ADD_PRODUCT_TO_SAVED_CART_SUCCESS"),
  setCartItemQuantitySuccess: withCart("CART_SET_ITEM_QUANTITY_SUCCESS"),
  deleteCartItemSuccess: withCart("CART_DELETE_ITEM_SUCCESS"),
  moveCartItemToSavedCartSuccess: withCart("CART_MOVE_ITEM_TO_SAVED_CART_SUCCESS"),
  moveSavedCartItemToCartSuccess: withCart("CART_MOVE_SAVED_CART_ITEM_TO_CART_SUCCESS"),
  deleteSavedCartItemSuccess: withCart("CART_DELETE_SAVED_CART_ITEM_SUCCESS"),
  applyCartCouponSuccess: withCart("CART_APPLY_COUPON_SUCCESS"),
  applyCartCouponFailure: plain("CART_APPLY_COUPON_FAILURE"),
  removeCartCouponSuccess: withCart("CART_REMOVE_COUPON_SUCCESS"),
  removeCartCouponFailure: plain("CART_REMOVE_COUPON_FAILURE"),
  setSelectedFreebieSuccess: withCart("CART_SET_SELECTED_FREEBIE_SUCCESS"),
  attachDigitalAttachmentsSuccess: withCart("CART_ATTACH_DIGITAL_ATTACHMENTS_SUCCESS"),
  setCartItemZuviraSuccess: withCart("CART_SET_ITEM_ZUVIRA_SUCCESS"),
  // Accepts a whole cart but passes on the count alone, so that the answer to a count can't
  // replace the cart's other data.
  getCartCountSuccess: ({ cartCount }: Pick<CartData, "cartCount">) => ({
    type: CartActionTypes.CART_COUNT_SUCCESS,
    cartCount,
  }),
  // Has a field of its own instead of cartData, so that a question to the customer isn't taken
  // over as the cart.
  setCartResolution: (resolution: ResolutionData) => ({
    type: CartActionTypes.CART_SET_RESOLUTION,
    resolution,
  }),
  setDailyCartPreferenceSuccess: withCart("CART_SET_DAILY_PREFERENCE_SUCCESS"),
  setDailyCartPreferenceFailure: plain("CART_SET_DAILY_PREFERENCE_FAILURE"),
  setDailyCartDeliverySlotSuccess: withCart("CART_SET_DAILY_DELIVERY_SLOT_SUCCESS"),
  setDailyCartDeliverySlotFailure: plain("CART_SET_DAILY_DELIVERY_SLOT_FAILURE"),
  setDailyCartShippingPreferencesSuccess: withCart("CART_SET_DAILY_SHIPPING_PREFERENCE_SUCCESS"),
  setDailyCartShippingPreferencesFailure: plain("CART_SET_DAILY_SHIPPING_PREFERENCE_FAILURE"),
  setDailyCheckoutExperienceSuccess: withCart("CART_SET_DAILY_CHECKOUT_EXPERIENCE_SUCCESS"),
  setDailyCheckoutExperienceFailure: plain("CART_SET_DAILY_CHECKOUT_EXPERIENCE_FAILURE"),
  dailyCartPlaceOrderSuccess: plain("CART_DAILY_PLACE_ORDER_SUCCESS"),
  dailyCartPlaceOrderFailure: plain("CART_DAILY_PLACE_ORDER_FAILURE"),
  /** The answer to an order was lost: the server is asked what became of it. */
  dailyCartOrderLost: plain("CART_DAILY_ORDER_LOST"),
  dailyClearHomeVideo: plain("CART_DAILY_CLEAR_HOME_VIDEO"),
};
