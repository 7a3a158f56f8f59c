/*
 * Builds the plain action objects with which screens ask for a change of the grocery cart, and
 * with which the worker tells how it ended. Nothing here sends a request or touches the store; a
 * creator only returns an object to dispatch. A request carries its data and, for the most part,
 * callbacks for the caller. A success carries the cart that the server answered, and a failure a
 * message, the code of the line, or nothing more. Adding, removing and setting a quantity share
 * three helpers, so their actions have the same shape at every stage.
 */
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { names } from "../../src/store/names";
import type { ScreenState } from "../../src/store/states";
import type {
  GroceryCartData,
  GroceryCartItem,
  GroceryCouponDiscount,
  GroceryDeliverySlot,
} from "./GroceryCartData";
import type { DeliverySlotRequest, GroceryCartRequest } from "./GroceryCartService";
import type { ResolutionRequest } from "./GroceryUtils";

/**
 * Each name is the key and also the literal type of its value, so a creator that misspells one
 * doesn't compile. A request to the server has three of them: the bare one, `_SUCCESS` and
 * `_FAILURE`. Those without such a pair have no outcome to report.
 */
export const GroceryCartActionTypes = names(
  "GROCERY_CART_GET_DATA",
  "GROCERY_CART_GET_DATA_SUCCESS",
  "GROCERY_CART_GET_DATA_FAILURE",
  "GROCERY_CART_SET_DATA",
  "GROCERY_CART_ADD_PRODUCT",
  "GROCERY_CART_ADD_PRODUCT_SUCCESS",
  "GROCERY_CART_ADD_PRODUCT_FAILURE",
  "GROCERY_CART_REMOVE_PRODUCT",
  "GROCERY_CART_REMOVE_PRODUCT_SUCCESS",
  "GROCERY_CART_REMOVE_PRODUCT_FAILURE",
  "GROCERY_CART_SET_DELIVERY_SLOT",
  "GROCERY_CART_SET_DELIVERY_SLOT_SUCCESS",
  "GROCERY_CART_SET_DELIVERY_SLOT_FAILURE",
  "GROCERY_CART_SET_ITEM_QTY",
  "GROCERY_CART_SET_ITEM_QTY_SUCCESS",
  "GROCERY_CART_SET_ITEM_QTY_FAILURE",
  "GROCERY_CART_SET_SCREEN_STATE",
  "GROCERY_CART_SET_CHECKOUT_EXPERIENCE",
  "GROCERY_CART_SET_CHECKOUT_EXPERIENCE_SUCCESS",
  "GROCERY_CART_SET_CHECKOUT_EXPERIENCE_FAILURE",
  "GROCERY_CART_SET_COUPON_CODE",
  "GROCERY_CART_SET_COUPON_CODE_SUCCESS",
  "GROCERY_CART_SET_COUPON_CODE_FAILURE",
  "GROCERY_CART_CLEAR_COUPON_ERROR_MESSAGE",
);

const Types = GroceryCartActionTypes;

/** Gets true and the new cart after success, and nothing after a failure. */
export type OnGroceryCartDone = (isDone?: true, cart?: GroceryCartData) => void;

/**
 * The least that a request on a line has to carry; adding and setting a quantity put `qty` beside
 * it.
 */
type Line = Pick<GroceryCartItem, "pskuCode" | "expiryLevel">;

/** A change of one line, and how it ended. */
const itemRequest =
  <const Type extends string, ItemData extends Line>(type: Type) =>
  (itemData: ItemData, onDone?: OnGroceryCartDone) => ({ type, itemData, onDone });
/**
 * Both arguments are inferred here. The request helper above must be told its two types, because
 * `ItemData` doesn't occur in its first call and would fall back to `Line`, without `qty`.
 */
const itemSuccess =
  <const Type extends string>(type: Type) =>
  (cartData: GroceryCartData, pskuCode: string) => ({ type, cartData, pskuCode });
/**
 * There is no new cart to hand over, so only the code of the line goes along.
 */
const itemFailure =
  <const Type extends string>(type: Type) =>
  (pskuCode: string) => ({ type, pskuCode });

/**
 * The picked fields follow `ResolutionRequest`, so a change of their types there shows up here
 * when compiling.
 */
type SlotRequest = Pick<
  ResolutionRequest,
  "navigator" | "newSlot" | "onResolutionContinue" | "onResolutionCancel"
> & {
  /**
   * This part alone has the shape that the service posts; the fields around it stay in the app.
   */
  data: DeliverySlotRequest;
  /** Never called where the server asks first. */
  onDone?: OnGroceryCartDone;
};

/**
 * An optional argument that is left out is still a key of the action, with the value undefined.
 * Readers have to test the value, not whether the key is there.
 */
export const GroceryCartActions = {
  /** `onFailure` is told why, before `onDone`. */
  getCartData: (
    isReloading?: boolean,
    data?: GroceryCartRequest,
    onDone?: OnGroceryCartDone,
    onFailure?: (error: unknown) => void,
  ) => ({ type: Types.GROCERY_CART_GET_DATA, isReloading, data, onDone, onFailure }),
  /** As if it had been loaded. */
  setCartData: (cartData: GroceryCartData) => ({ type: Types.GROCERY_CART_SET_DATA, cartData }),
  addToCart: itemRequest<"GROCERY_CART_ADD_PRODUCT", Line & { qty: number }>(Types.GROCERY_CART_ADD_PRODUCT),
  removeFromCart: itemRequest<"GROCERY_CART_REMOVE_PRODUCT", Line>(Types.GROCERY_CART_REMOVE_PRODUCT),
  setItemQty: itemRequest<"GROCERY_CART_SET_ITEM_QTY", Line & { qty: number }>(
    Types.GROCERY_CART_SET_ITEM_QTY,
  ),
  // The fields of the request lie directly beside `type`. They are spread after it, so a field
  // named `type` would win; `SlotRequest` declares none.
  setCartDeliverySlot: (request: SlotRequest) => ({ type: Types.GROCERY_CART_SET_DELIVERY_SLOT, ...request }),
  // Only `data` has the shape that the service posts. Both slots have to be passed, if only as
  // undefined, and as they share one type the compiler doesn't notice when they are swapped.
  setCheckoutExperience: (
    data: { checkoutMode: string },
    gmmSlot: GroceryDeliverySlot | undefined,
    manualCheckoutSlot: GroceryDeliverySlot | undefined,
    navigator: ScreenNavigator,
    onDone?: OnGroceryCartDone,
  ) => ({
    type: Types.GROCERY_CART_SET_CHECKOUT_EXPERIENCE,
    data,
    gmmSlot,
    manualCheckoutSlot,
    navigator,
    onDone,
  }),
  /** `onDone` gets what the cart says of the coupon, and isn't called where the request failed. */
  setCouponCode: (
    payload: { couponCode: string },
    onDone?: (discount?: GroceryCouponDiscount | null) => void,
  ) => ({ type: Types.GROCERY_CART_SET_COUPON_CODE, payload, onDone }),
  setCartScreenState: (screenState: ScreenState) => ({
    type: Types.GROCERY_CART_SET_SCREEN_STATE,
    screenState,
  }),
  clearCouponErrorMessage: () => ({ type: Types.GROCERY_CART_CLEAR_COUPON_ERROR_MESSAGE }),

  // From here on for the worker.
  getCartDataSuccess: (cartData: GroceryCartData) => ({
    type: Types.GROCERY_CART_GET_DATA_SUCCESS,
    cartData,
  }),
  // Takes text only; the error itself goes to the `onFailure` of `getCartData`.
  getCartDataFailure: (message: string) => ({ type: Types.GROCERY_CART_GET_DATA_FAILURE, message }),
  addToCartSuccess: itemSuccess(Types.GROCERY_CART_ADD_PRODUCT_SUCCESS),
  addToCartFailure: itemFailure(Types.GROCERY_CART_ADD_PRODUCT_FAILURE),
  removeFromCartSuccess: itemSuccess(Types.GROCERY_CART_REMOVE_PRODUCT_SUCCESS),
  removeFromCartFailure: itemFailure(Types.GROCERY_CART_REMOVE_PRODUCT_FAILURE),
  setItemQtySuccess: itemSuccess(Types.GROCERY_CART_SET_ITEM_QTY_SUCCESS),
  setItemQtyFailure: itemFailure(Types.GROCERY_CART_SET_ITEM_QTY_FAILURE),
  // Takes a whole cart, while the server may answer with a question instead. The two have to be
  // told apart before this is called, as `isGroceryCart` does.
  setCartDeliverySlotSuccess: (cartData: GroceryCartData) => ({
    type: Types.GROCERY_CART_SET_DELIVERY_SLOT_SUCCESS,
    cartData,
  }),
  setCartDeliverySlotFailure: () => ({ type: Types.GROCERY_CART_SET_DELIVERY_SLOT_FAILURE }),
  /** Without a cart where the server only tells what it did. */
  setCheckoutExperienceSuccess: (cartData?: GroceryCartData) => ({
    type: Types.GROCERY_CART_SET_CHECKOUT_EXPERIENCE_SUCCESS,
    cartData,
  }),
  setCheckoutExperienceFailure: () => ({ type: Types.GROCERY_CART_SET_CHECKOUT_EXPERIENCE_FAILURE }),
  // Says that the request brought a cart, not that the coupon was accepted: a refusal can stand in
  // the cart's own `discount.error`.
  setCouponCodeSuccess: (cartData: GroceryCartData) => ({
    type: Types.GROCERY_CART_SET_COUPON_CODE_SUCCESS,
    cartData,
  }),
  setCouponCodeFailure: (message: string) => ({ type: Types.GROCERY_CART_SET_COUPON_CODE_FAILURE, message }),
};
