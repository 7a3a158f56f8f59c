import type { UnknownAction } from "redux";
import type { ResolutionData } from "../cart/CartData";
import { StoreActionTypes } from "../store/StoreActions";
import { ScreenState } from "../store/states";
import { type CheckoutActions, type OrderDoubt, CheckoutActionTypes as Types } from "./CheckoutActions";
import type { CheckoutOrderInfo, OrderPreviewData, ZarnPayWallet } from "./CheckoutData";

/** The first-generation checkout: the last preview of the order, and how it stands with the screen. */
export interface CheckoutState
  extends Omit<OrderPreviewData, "screenType">,
    Pick<CheckoutOrderInfo, "paymentMethodEligibilityData"> {
  screenState: ScreenState;
  /** Over the message, where an order failed. */
  title?: string;
  /** Why the last preview or order failed. */
  message: string;
  /** The order can't go on from here. */
  shouldGoToCart: boolean;
  /** With an order that may be there all the same. */
  doubt?: OrderDoubt;
  /** The number of an open order that waits for the customer at the bank. */
  unpaidOrder?: string;
  /** Shown while the screen's state says so. */
  resolution?: ResolutionData;
  zarnPayWallet?: ZarnPayWallet;
  /** Its balance couldn't be loaded. */
  isZarnPayWalletMissing: boolean;
}

declare module "../store/AppState" {
  interface AppState {
    checkout: CheckoutState;
  }
}

type Action = ReturnType<(typeof CheckoutActions)[keyof typeof CheckoutActions]>;

const initialState: CheckoutState = {
  screenState: ScreenState.DEFAULT,
  message: "",
  shouldGoToCart: false,
  isZarnPayWalletMissing: false,
};

export function checkoutReducer(state = initialState, unknownAction: UnknownAction): CheckoutState {
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  const action = unknownAction as Action;
  switch (action.type) {
    case Types.CHECKOUT_ORDER_PREVIEW:
      return {
        ...state,
        screenState: action.isReloading ? ScreenState.RELOADING : ScreenState.LOADING,
        message: "",
        shouldGoToCart: false,
      };
    case Types.CHECKOUT_ORDER_PREVIEW_SUCCESS: {
      const { screenType, ...preview } = action.orderPreviewData;
      const { zarnPayWallet, isZarnPayWalletMissing } = state;
      const wallet = { zarnPayWallet, isZarnPayWalletMissing };
      return { ...initialState, ...preview, ...wallet, screenState: ScreenState.SUCCESS };
    }
    case Types.CHECKOUT_ORDER_PREVIEW_RESOLUTION:
      return { ...state, resolution: action.orderPreviewData, screenState: ScreenState.RESOLUTION };
    case Types.CHECKOUT_ORDER_PREVIEW_FAILURE:
      return {
        ...state,
        title: undefined,
        message: action.message,
        shouldGoToCart: false,
        doubt: undefined,
        screenState: ScreenState.ERROR,
      };

    case Types.CHECKOUT_SET_PAYMENT_METHOD:
      return { ...state, paymentMethod: action.paymentMethod };
    case Types.CHECKOUT_SET_SHIPPING_METHOD:
      return { ...state, shippingMethod: action.shippingMethod };

    case Types.CHECKOUT_PLACE_ORDER:
      // There is no other order while one is sought.
      if (state.screenState === ScreenState.ERROR && state.doubt === "sought") return state;
      return { ...state, screenState: ScreenState.RELOADING, message: "", shouldGoToCart: false };
    case Types.CHECKOUT_GET_PLACE_ORDER_STATUS:
    case Types.PAYMENT_GET_STATUS:
      return { ...state, screenState: ScreenState.LOADING, message: "", shouldGoToCart: false };
    // A placed order leaves the screen as it is, locked: there is nothing to order any more.
    case Types.CHECKOUT_PLACE_ORDER_FAILURE: {
      const { type, ...failure } = action;
      return { ...state, ...failure, screenState: ScreenState.ERROR };
    }

    case Types.CHECKOUT_GET_ZARN_PAY_WALLET:
      return { ...state, isZarnPayWalletMissing: false };
    case Types.CHECKOUT_GET_ZARN_PAY_WALLET_FAILURE:
      return { ...state, isZarnPayWalletMissing: !state.zarnPayWallet };
    case Types.CHECKOUT_GET_ZARN_PAY_WALLET_SUCCESS:
      return { ...state, zarnPayWallet: action.zarnPayWallet };
    case Types.CHECKOUT_CLEAR:
      return initialState;
    default:
      return state;
  }
}
