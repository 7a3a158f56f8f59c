/*
 * Keeps the cart slice of the store. An action that carries cart data has it translated by
 * `getCommonCartData` and laid over the whole slice, while other cart actions change a few members
 * through `changeBy` or the `progress` table. The starting state goes through the same
 * translation, fed with an empty answer, so its members can't drift apart from those of a real
 * one. Flags of the screen and of running requests live beside the answer and survive a new one.
 */
import type { UnknownAction } from "redux";
import { DailyExperiences } from "../store/DailyExperiences";
import { StoreActionTypes } from "../store/StoreActions";
import { ScreenState } from "../store/states";
import { hasMembers } from "../utils/hasMembers";
import { present } from "../utils/present";
import { toAmount } from "../utils/toAmount";
import { type CartActions, CartActionTypes } from "./CartActions";
import type { CartData, CartItemData, ResolutionData } from "./CartData";

/** What the server's last answer says. A member that it lacks is absent here, too. */
export type CartAnswerState = ReturnType<typeof getCommonCartData>;

/** The main shop's cart, as the server last gave it. */
export interface CartState extends CartAnswerState {
  /** Why the last load failed. */
  message: string;
  /**
   * On from applying or removing a coupon until its success, its failure or a resolution. An
   * ordinary load doesn't switch it off.
   */
  couponIsLoading: boolean;
  /**
   * Follows the last load, or says RESOLUTION while the customer has a decision to take.
   */
  screenState: ScreenState;
  /** Shown while the screen's state says so. */
  resolution?: ResolutionData;
  /**
   * Not part of an answer, so loading the cart leaves it as it is.
   */
  isCartScreenVisible: boolean;
  isDailyExperienceSwitchLoading: boolean;
  /** From the press until the order has ended, the bank's page included. Meanwhile there is no other. */
  dailyOrder?: "open" | "lost";
  /** Each VIP offer shows once. */
  vipPushShown: boolean;
  /**
   * Like the flag above, it goes back to false only with a cleared cart or a reset store.
   */
  oneDayPushShown: boolean;
}

/**
 * Merges the slice into the store's state type, so that selectors know `cart`. This adds the type
 * alone; the reducer has to be mounted under the same name.
 */
declare module "../store/AppState" {
  interface AppState {
    cart: CartState;
  }
}

/** There is something to pay for, even if the server doesn't say how much of it. */
export const isCartFilled = ({ count, items }: Pick<CartState, "count" | "items">): boolean =>
  Boolean(count) || present(items).length > 0;

/** A bundle without a code of its own is known by its first offer. */
const keyOf = ({ offerCode, items }: CartItemData) => offerCode || present(items)[0]?.offerCode || "";

/** Some servers write it in small letters, or only where the shop orders by itself. */
export const experienceOf = ({ experience }: CartData): string =>
  experience?.toUpperCase() || DailyExperiences.MANUAL_CHECKOUT;

/**
 * Translates an answer into slice members. Every member is written out even if the answer lacks
 * it: the undefined then overwrites the old value when the reducer spreads the result. If an
 * answer with coupon "A" is followed by one without a coupon, `coupon` ends up undefined. Leaving
 * absent members out instead would let the previous cart shine through.
 */
export function getCommonCartData(_state: unknown, { cartData }: { cartData: CartData }) {
  // Concerns the map alone, so a reserved line is still in `items` but a tile can't find it by its
  // offer. Gaps in the list are dropped here, too.
  const lines = present(cartData.items).filter(({ status }) => status !== "reserved");
  // Where two lines share a key, the later one stays in the map: of quantities 1 and 2 for the
  // same offer, the tile sees 2. The saved map holds just `true`, as it answers whether an offer
  // is saved and not how.
  return {
    count: toAmount(cartData.cartCount),
    savedcartCount: toAmount(cartData.savedcartCount),
    items: cartData.items,
    itemsMap: Object.fromEntries(lines.map((line) => [keyOf(line), line])) as Readonly<
      Record<string, CartItemData | undefined>
    >,
    coupon: cartData.coupon,
    invoice: cartData.invoice,
    savedCartItems: cartData.savedcart,
    savedCartItemsMap: Object.fromEntries(
      present(cartData.savedcart).map((line) => [keyOf(line), true]),
    ) as Readonly<Record<string, true | undefined>>,
    orderMessages: cartData.messages,
    cartFreebie: cartData.cartFreebie,
    cartFreebies: cartData.cartFreebies,
    dailyPaymentCard: cartData.card,
    dailyValidPaymentMethods: cartData.validPaymentMethods,
    dailySelectedPaymentMethod: cartData.selectedPaymentMethod,
    dailyAddress: cartData.address,
    dailyHeaderDeliverySlot: cartData.headerDeliverySlot,
    dailyProcessingOrder: cartData.processingOrder,
    dailyPreference: cartData.preference,
    dailyAvailableCredit: cartData.availableCredit,
    dailyDeliverySlotGroup: cartData.deliverySlotGroup,
    dailyExperience: experienceOf(cartData),
    dailyShippingPreferences: cartData.shippingPreferences,
    dailyCartReservationMessage: cartData.cartReservationMessage,
    dailyShippingTracker: cartData.shippingTracker,
    dailyVipShippingCutoff: cartData.vipShippingCutoff,
    shouldRenderTrackers: cartData.shouldRenderTrackers,
    isDailyExperienceSwitchEnabled: cartData.isExperienceSwitchEnabled,
    isDailyVip: cartData.isVip,
    isDailySubAvailable: cartData.isSubAvailable,
    cms: cartData.cms,
    homeVideo: cartData.homeVideo,
    applicableCoupons: cartData.applicableCoupons,
    cashbackMessage: cartData.cashbackMessage,
    cobrandCashbackMessage: cartData.cobrandCashbackMessage,
    shippingFeeGroupDetails: cartData.shippingFeeGroupDetails,
    paymentErrorMessage: cartData.paymentErrorMessage,
    shippingFeeMessage: cartData.shippingFeeMessage,
    shippingFeeIcon: cartData.shippingFeeIcon,
    dailyDeliveryModalInfo: cartData.deliveryModalInfo,
    emiPlans: cartData.emiPlans,
    collectionMessage: cartData.collectionMessage,
    payments: cartData.payments,
    showVipPush: cartData.showVipPush,
    vipPush: cartData.vipPush,
    oneDayPush: cartData.oneDayPush,
    couponTray: cartData.couponTray,
    gotoCheckoutV2: cartData.gotoCheckoutV2,
    bnplMaxInstallments: cartData.bnplMaxInstallments,
    progressBar: hasMembers(cartData.progressBar) ? cartData.progressBar : null,
    dartexFeeGroupDetails: cartData.dartexFeeGroupDetails,
    analytics: cartData.analytics,
    importFeeGroupDetails: cartData.importFeeGroupDetails,
  };
}

/**
 * Used for the starting state and never merged into a real answer, so these values are no defaults
 * for what the server leaves out. Members not named here, such as `homeVideo` and `emiPlans`,
 * start as undefined.
 */
const emptyAnswer: CartData = {
  cartCount: 0,
  savedcartCount: 0,
  items: [],
  coupon: { code: "", message: "", error: "", errorHTML: "" },
  invoice: {
    subtotal: 0,
    discountCoupon: 0,
    cashbackCoupon: 0,
    feeShipping: 0,
    total: 0,
    feeDartex: 0,
    vipDartex: 0,
    customs: 0,
  },
  savedcart: [],
  messages: [],
  card: {},
  validPaymentMethods: [],
  selectedPaymentMethod: null,
  address: {},
  headerDeliverySlot: {},
  processingOrder: {},
  preference: {},
  availableCredit: 0,
  deliverySlotGroup: {},
  shippingPreferences: [],
  cartReservationMessage: "",
  shippingTracker: { showShippingTracker: false, freeShippingMin: 0, remainingAmountForFreeShipping: 0 },
  vipShippingCutoff: 0,
  shouldRenderTrackers: true,
  isExperienceSwitchEnabled: false,
  isVip: false,
  isSubAvailable: false,
  cms: {},
  applicableCoupons: [],
  cashbackMessage: "",
  shippingFeeGroupDetails: {},
  paymentErrorMessage: "",
  deliveryModalInfo: {},
  collectionMessage: "",
  payments: [],
  showVipPush: false,
  vipPush: {},
  oneDayPush: {},
  couponTray: { coupons: [], bankDiscounts: [] },
  bnplMaxInstallments: {},
  progressBar: null,
  dartexFeeGroupDetails: {},
  analytics: {},
  importFeeGroupDetails: {},
};

/**
 * `dailyExperience` stands after the spread because `experienceOf` would turn the empty answer
 * into MANUAL_CHECKOUT before the server has said anything. The same object is returned on every
 * clear, so it must not be mutated.
 */
const initialState: CartState = {
  ...getCommonCartData(undefined, { cartData: emptyAnswer }),
  dailyExperience: "",
  message: "",
  couponIsLoading: false,
  screenState: ScreenState.DEFAULT,
  isCartScreenVisible: false,
  isDailyExperienceSwitchLoading: false,
  vipPushShown: false,
  oneDayPushShown: false,
};

/**
 * The union of what all the action creators return. A new creator joins it by itself, and the
 * switch and the table below are checked against it.
 */
type Action = ReturnType<(typeof CartActions)[keyof typeof CartActions]>;

/** Requests that show their progress through the slice. */
const progress: { readonly [Type in Action["type"]]?: Partial<CartState> } = {
  CART_APPLY_COUPON: { couponIsLoading: true },
  CART_APPLY_COUPON_SUCCESS: { couponIsLoading: false },
  CART_APPLY_COUPON_FAILURE: { couponIsLoading: false },
  CART_REMOVE_COUPON: { couponIsLoading: true },
  CART_REMOVE_COUPON_SUCCESS: { couponIsLoading: false },
  CART_REMOVE_COUPON_FAILURE: { couponIsLoading: false },
  CART_SET_DAILY_CHECKOUT_EXPERIENCE: { isDailyExperienceSwitchLoading: true },
  CART_SET_DAILY_CHECKOUT_EXPERIENCE_SUCCESS: { isDailyExperienceSwitchLoading: false },
  CART_SET_DAILY_CHECKOUT_EXPERIENCE_FAILURE: { isDailyExperienceSwitchLoading: false },
  CART_DAILY_PLACE_ORDER: { dailyOrder: "open" },
  CART_DAILY_GET_PLACE_ORDER_STATUS: { dailyOrder: "open" },
  CART_DAILY_ORDER_LOST: { dailyOrder: "lost" },
  CART_DAILY_PLACE_ORDER_SUCCESS: { dailyOrder: undefined },
  CART_DAILY_PLACE_ORDER_FAILURE: { dailyOrder: undefined },
  CART_SET_RESOLUTION: {
    couponIsLoading: false,
    isDailyExperienceSwitchLoading: false,
    dailyOrder: undefined,
  },
};

/**
 * Returns the members that an action changes, or undefined if it changes none here. The progress
 * flags are not its business; the reducer adds them.
 */
function changeBy(action: Action): Partial<CartState> | undefined {
  // Goes by the content and not by the type, so a new kind of success needs no case of its own. It
  // also means that a case below is never reached by an action that carries cart data.
  if ("cartData" in action) {
    // Ends a resolution as well: the old `resolution` stays in the slice, but the screen state no
    // longer says to show it.
    return { ...getCommonCartData(undefined, action), screenState: ScreenState.SUCCESS, message: "" };
  }
  switch (action.type) {
    case "CART_GET_DATA":
      // Both ways clear the last error and keep the lines that are there, so a reload can go on
      // showing them.
      return {
        screenState: action.isReloading ? ScreenState.RELOADING : ScreenState.LOADING,
        message: "",
      };
    case "CART_GET_DATA_FAILURE":
      // The lines of the last good answer stay in place.
      return { screenState: ScreenState.ERROR, message: action.message };
    case "CART_COUNT_SUCCESS":
      // Touches neither the lines nor the maps, so the count can run ahead of them until a full
      // answer comes. A count sent as the text "0" becomes the number 0.
      return { count: toAmount(action.cartCount) };
    case "CART_SET_RESOLUTION":
      return { resolution: action.resolution, screenState: ScreenState.RESOLUTION };
    case "CART_SET_CART_SCREEN_VISIBLE_STATE":
      return { isCartScreenVisible: action.isVisible };
    case "CART_SET_VIP_PUSH_SHOWN":
      return { vipPushShown: true };
    case "CART_SET_ONE_DAY_PUSH_SHOWN":
      return { oneDayPushShown: true };
    case "CART_DAILY_CLEAR_HOME_VIDEO":
      // Holds until the next answer, which may bring a video again.
      return { homeVideo: undefined };
    case "CART_CLEAR_MESSAGE":
      // Leaves the screen state alone, so a screen in ERROR stays there without its text.
      return { message: "" };
    case "CART_CLEAR_SCREEN_STATE":
      return { screenState: ScreenState.DEFAULT };
    // Not the end of the matter: CART_APPLY_COUPON lands here and still changes the slice through
    // the table.
    default:
      return undefined;
  }
}

/**
 * Takes actions of the whole store and hands back the same object for those that don't concern the
 * cart, so that comparisons by reference see no change.
 */
export function cartReducer(state = initialState, unknownAction: UnknownAction): CartState {
  const { type } = unknownAction;
  // Comes before the membership check, because the store-wide reset is defined outside the cart's
  // own types.
  if (type === StoreActionTypes.STORE_RESET_ALL || type === CartActionTypes.CART_CLEAR) return initialState;
  // Asks for own keys, so a type like "toString" isn't mistaken for a cart action. It relies on
  // each key being equal to the type that it names.
  if (!Object.hasOwn(CartActionTypes, type)) return state;
  const action = unknownAction as Action;
  const change = changeBy(action);
  const shown = progress[action.type];
  // Both parts can apply to one action. CART_SET_RESOLUTION gets its screen state from the switch
  // and has its loading flags lowered by the table. The table is spread last and would win over a
  // member set in both.
  return change || shown ? { ...state, ...change, ...shown } : state;
}
