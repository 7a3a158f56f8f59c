/*
 * Talks to the server about the grocery cart and hands the results to the reducer as actions.
 * Loads go through groceryBasket.load, and changes through the shared generator change, which
 * calls groceryBasket.change and reports failures. Each handler supplies how to send its change
 * and how to recognise it in a cart, then puts its success action and calls the requester back.
 * groceryCartSaga starts the watchers, with one for each entry of changers.
 */
import type { UnknownAction } from "redux";
import { all, call, put, select, takeEvery } from "redux-saga/effects";
import { alone } from "../../src/api/alone";
import { getDefaultApiError } from "../../src/api/getDefaultApiError";
import { showGenericError } from "../../src/api/showGenericError";
import { type Keep, takeNewest } from "../../src/api/takeNewest";
import type { ChangeEnd } from "../../src/basket/Basket";
import { followOwner } from "../../src/basket/followOwner";
import { getItemUniqueIdentifier } from "../../src/basket/getItemUniqueIdentifier";
import { CartActionTypes } from "../../src/cart/CartActions";
import { plainText } from "../../src/kit/HtmlView/markup";
import { Marketplace } from "../../src/marketplace/Marketplace";
import type { AppState } from "../../src/store/AppState";
import { amountOf } from "../../src/utils/amountOf";
import { present } from "../../src/utils/present";
import { GroceryCartActions, GroceryCartActionTypes, type OnGroceryCartDone } from "./GroceryCartActions";
import type { GroceryCartData, GroceryCartItem, GroceryDeliverySlot } from "./GroceryCartData";
import {
  type GroceryCartAnswer,
  GroceryCartService,
  groceryBasket,
  isGroceryCart,
} from "./GroceryCartService";
import { GroceryUtils } from "./GroceryUtils";
import { isAutoCheckout } from "./isAutoCheckout";

type Request<Name extends keyof typeof GroceryCartActions> = ReturnType<(typeof GroceryCartActions)[Name]>;

/**
 * A good answer ends in onDone(true, cart). A thrown error and an answer that isn't a cart both
 * end in onFailure followed by onDone without arguments; in the second case the failure is
 * undefined.
 */
function* getCartData({ data, onDone, onFailure }: Request<"getCartData">, keep: Keep) {
  let cart: GroceryCartAnswer | undefined;
  let failure: unknown;
  // Only the load stands inside the try, so an error thrown by a callback further down isn't taken
  // for a failed load.
  try {
    cart = yield call([groceryBasket, groceryBasket.load], () => GroceryCartService.getCartData(data));
    // A load that ends with nothing is left silently: no action is put and neither callback is
    // called.
    if (cart === undefined) return;
  } catch (error) {
    failure = error;
  }
  if (isGroceryCart(cart)) {
    yield keep(GroceryCartActions.getCartDataSuccess(cart));
    onDone?.(true, cart);
  } else {
    yield keep(GroceryCartActions.getCartDataFailure(getDefaultApiError(failure)));
    onFailure?.(failure);
    onDone?.();
  }
}

interface Change {
  /**
   * The answer needn't be a cart: it can also be a resolution, which the handlers for slot and
   * checkout mode sort out themselves.
   */
  send: () => Promise<{ data: GroceryCartAnswer }>;
  /** Whether a cart has the change, where its answer was lost. */
  isMade: (cart: GroceryCartData) => boolean;
  /**
   * Makes the action that ends the waiting in the state, from a message that may hold mark-up.
   */
  failure: (message: string) => UnknownAction;
}

/** Ends with the server's answer, or with nothing where the change failed, which the customer has been told. */
function* change({ send, isMade, failure }: Change) {
  // isGroceryCart is asked first because isMade reads fields that only a cart has.
  const end: ChangeEnd<GroceryCartAnswer> | undefined = yield call(
    [groceryBasket, groceryBasket.change],
    send,
    (cart: GroceryCartAnswer) => isGroceryCart(cart) && isMade(cart),
  );
  if (!end?.failure) return end?.answer;
  // A failure can still bring a cart along. It is stored before the failure is put, so the state
  // shows what the server really holds.
  if (isGroceryCart(end.answer)) yield put(GroceryCartActions.getCartDataSuccess(end.answer));
  const message = getDefaultApiError(end.failure);
  yield put(failure(message));
  // The action keeps the mark-up for screens that render it, while this notice gets plain text.
  showGenericError(plainText(message));
  return undefined;
}

interface ItemRequest {
  itemData: Pick<GroceryCartItem, "pskuCode" | "expiryLevel"> & { qty?: number };
  onDone?: OnGroceryCartDone;
}

interface ItemChange<Action extends ItemRequest> {
  send: (itemData: Action["itemData"]) => Promise<{ data: GroceryCartData }>;
  success: (cart: GroceryCartData, pskuCode: string) => UnknownAction;
  failure: (pskuCode: string) => UnknownAction;
  /** How many there are afterwards, of so many before and so many asked for. */
  total: (before: number, qty: number) => number;
}

/**
 * The wanted identifier is built without a freebie text, so a line that has one in its own
 * identifier isn't mistaken for the product asked for. The check after a removal relies on a
 * missing line counting as 0.
 */
const quantityIn = ({ items }: Pick<GroceryCartData, "items">, wanted: ItemRequest["itemData"]) =>
  amountOf(
    present(items).find(
      ({ pskuCode, expiryLevel, freebieText }) =>
        getItemUniqueIdentifier(pskuCode, expiryLevel, freebieText) ===
        getItemUniqueIdentifier(wanted.pskuCode, wanted.expiryLevel),
    )?.qty,
  );

/**
 * Makes the handler for adding, removing or setting a quantity; the three differ only in what they
 * pass in here.
 */
const changingItem = <Action extends ItemRequest>({ send, success, failure, total }: ItemChange<Action>) =>
  function* ({ itemData, onDone }: Action) {
    const { pskuCode, qty = 0 } = itemData;
    // Read before sending, because adding can only be recognised against the earlier quantity.
    // With 2 in the cart and 3 added, total gives 5, and a cart that holds 5 counts as changed.
    const before: number = yield select(({ groceryCart }: AppState) =>
      quantityIn(groceryCart.cartData, itemData),
    );
    const cart = yield* change({
      send: () => send(itemData),
      isMade: (cart) => quantityIn(cart, itemData) === total(before, qty),
      failure: () => failure(pskuCode),
    });
    // change has already told the customer of a failure, so the caller only learns that there is
    // no cart.
    if (!isGroceryCart(cart)) {
      onDone?.();
      return;
    }
    yield put(success(cart, pskuCode));
    onDone?.(true, cart);
  };

function* setDeliverySlot(request: Request<"setCartDeliverySlot">) {
  // What is left in question goes on to handleCartResolutionResponse as it came with the request.
  const { data, onDone, ...question } = request;
  const answer = yield* change({
    send: () => GroceryCartService.setCartDeliverySlot(data),
    isMade: ({ deliverySlot }) => deliverySlot?.code === data.deliverySlotCode,
    failure: GroceryCartActions.setCartDeliverySlotFailure,
  });
  if (!answer) {
    onDone?.();
    return;
  }
  // Has to be read before the success action below, which replaces the stored slot with the new
  // one.
  const currentSlot: GroceryDeliverySlot | undefined = yield select(
    ({ groceryCart }: AppState) => groceryCart.cartData.deliverySlot ?? undefined,
  );
  const { isResolution } = GroceryUtils.handleCartResolutionResponse({
    ...question,
    currentSlot,
    resolutionRes: answer,
  });
  // With a resolution there is no new cart yet: nothing is stored and onDone isn't called from
  // here.
  if (isResolution) return;
  const cart = answer as GroceryCartData;
  yield put(GroceryCartActions.setCartDeliverySlotSuccess(cart));
  onDone?.(true, cart);
}

function* setCheckoutMode(request: Request<"setCheckoutExperience">) {
  const { data, gmmSlot, manualCheckoutSlot, navigator, onDone } = request;
  // Both sides are compared through isAutoCheckout and not as raw modes, so two different modes
  // that are both not automatic count as the same.
  const isAuto = isAutoCheckout(data.checkoutMode);
  const answer = yield* change({
    send: () => GroceryCartService.setCheckoutExperience(data),
    isMade: ({ checkoutMode }) => isAutoCheckout(checkoutMode) === isAuto,
    failure: GroceryCartActions.setCheckoutExperienceFailure,
  });
  if (!answer) {
    onDone?.();
    return;
  }
  // The slots swap roles with the direction: on the way to automatic checkout gmmSlot is the new
  // one and manualCheckoutSlot the current one, and the other way round on the way back.
  const { isResolution, udpatedCartData } = GroceryUtils.handleCartResolutionResponse({
    navigator,
    resolutionRes: answer,
    newSlot: isAuto ? gmmSlot : manualCheckoutSlot,
    currentSlot: isAuto ? manualCheckoutSlot : gmmSlot,
  });
  const cart = isResolution ? udpatedCartData : (answer as GroceryCartData);
  // Unlike with a delivery slot, success is put after a resolution too, since this action is what
  // ends experienceSwitchLoading.
  yield put(GroceryCartActions.setCheckoutExperienceSuccess(cart));
  onDone?.(true, cart);
}

function* setCoupon({ payload, onDone }: Request<"setCouponCode">) {
  const answer = yield* change({
    send: () => GroceryCartService.setCouponCode(payload),
    // Case and outer spaces don't count: " save10 " asked for matches "SAVE10" in the cart.
    isMade: ({ discount }) =>
      (discount?.couponCode ?? "").toUpperCase() === payload.couponCode.trim().toUpperCase(),
    failure: GroceryCartActions.setCouponCodeFailure,
  });
  if (!isGroceryCart(answer)) return;
  yield put(GroceryCartActions.setCouponCodeSuccess(answer));
  // Called only when a cart came back. The discount can itself carry an error, so being called
  // doesn't mean that the coupon was accepted.
  onDone?.(answer.discount);
}

/**
 * The keys are the action types that groceryCartSaga watches, so a new entry here is enough to
 * have its action handled.
 */
const changers = {
  GROCERY_CART_ADD_PRODUCT: changingItem<Request<"addToCart">>({
    send: GroceryCartService.addToCart,
    success: GroceryCartActions.addToCartSuccess,
    failure: GroceryCartActions.addToCartFailure,
    total: (before, qty) => before + qty,
  }),
  GROCERY_CART_REMOVE_PRODUCT: changingItem<Request<"removeFromCart">>({
    send: GroceryCartService.removeFromCart,
    success: GroceryCartActions.removeFromCartSuccess,
    failure: GroceryCartActions.removeFromCartFailure,
    total: () => 0,
  }),
  GROCERY_CART_SET_ITEM_QTY: changingItem<Request<"setItemQty">>({
    send: GroceryCartService.setItemQty,
    success: GroceryCartActions.setItemQtySuccess,
    failure: GroceryCartActions.setItemQtyFailure,
    total: (_before, qty) => qty,
  }),
  GROCERY_CART_SET_DELIVERY_SLOT: setDeliverySlot,
  GROCERY_CART_SET_CHECKOUT_EXPERIENCE: setCheckoutMode,
  GROCERY_CART_SET_COUPON_CODE: setCoupon,
  // Stores a cart that the caller already has, without a request. It goes in as a finished load,
  // so screenState becomes SUCCESS as well.
  *GROCERY_CART_SET_DATA({ cartData }: Request<"setCartData">) {
    yield put(GroceryCartActions.getCartDataSuccess(cartData));
  },
};

/**
 * Changes use takeEvery, so a later one doesn't cancel an earlier one, whereas loads go through
 * takeNewest.
 */
export function* groceryCartSaga() {
  yield all([
    followOwner(groceryBasket),
    takeNewest(
      GroceryCartActionTypes.GROCERY_CART_GET_DATA,
      (request: Request<"getCartData">, keep) => alone(getCartData(request, keep)),
      [CartActionTypes.CART_CLEAR],
    ),
    ...Object.entries(changers).map(([type, change]) =>
      takeEvery(type, (request: never) => alone(change(request))),
    ),
    // What a guest has in the cart after a sign-out.
    takeEvery(CartActionTypes.CART_CLEAR, function* () {
      // The reducer sees CART_CLEAR before this watcher does, so the new load starts from an empty
      // cart.
      if (Marketplace.isGrocery()) yield put(GroceryCartActions.getCartData());
    }),
  ]);
}
