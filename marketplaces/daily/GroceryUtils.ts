import { Keyboard } from "react-native";
import { platform } from "../../platform";
import { GroceryAnalytics } from "../../src/analytics/GroceryAnalytics";
import { NavigationUtil } from "../../src/analytics/NavigationUtil";
import { getItemUniqueIdentifier } from "../../src/basket/getItemUniqueIdentifier";
import { callPhone } from "../../src/device/callPhone";
import { EventEmitter } from "../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { appStore } from "../../src/store/appStore";
import { GroceryOrderComplaintCenterActionTypes } from "../../src/store/statuses";
import { present } from "../../src/utils/present";
import { GroceryCartActions } from "./GroceryCartActions";
import type {
  GroceryCartData,
  GroceryCouponDiscount,
  GroceryDeliverySlot,
  GroceryResolutionOption,
  GroceryResolutionResponse,
} from "./GroceryCartData";

export interface ResolutionRequest {
  navigator: ScreenNavigator;
  resolutionRes: GroceryResolutionResponse | GroceryCartData;
  newSlot?: GroceryDeliverySlot;
  currentSlot?: GroceryDeliverySlot;
  /** Gets the option that the customer chose, which goes back to the server as it is. */
  onResolutionContinue?: (option: GroceryResolutionOption) => void;
  onResolutionCancel?: () => void;
}

interface CouponRequest {
  couponCode: string;
  onDone?: (discount?: GroceryCouponDiscount | null) => void;
}

export class GroceryUtils {
  static getItemUniqueIdentifier = getItemUniqueIdentifier;

  static getFirstManualCheckoutSlot = (
    slots: readonly GroceryDeliverySlot[] | undefined,
  ): GroceryDeliverySlot | undefined => present(slots).find((slot) => !slot.isAutoCheckout);

  /** Nothing has been done yet, or not all: the customer must hear of it first. */
  static isQuestion = (answer: GroceryResolutionResponse | null | undefined): boolean =>
    !["", "normal", "updated"].includes(answer?.screenType ?? "");

  /** Whether the customer is being asked, in which case the caller waits for one of the two callbacks. */
  static handleCartResolutionResponse(request: ResolutionRequest): {
    isResolution: boolean;
    /** Spelt as its readers do. */
    udpatedCartData?: GroceryCartData;
  } {
    const { navigator, resolutionRes, newSlot, currentSlot } = request;
    const { screenType, message, items, options, result } = resolutionRes as GroceryResolutionResponse;
    if (!GroceryUtils.isQuestion(resolutionRes as GroceryResolutionResponse)) {
      if (screenType === "updated") appStore.dispatch(GroceryCartActions.getCartData(true));
      return { isResolution: false };
    }
    if (result) appStore.dispatch(GroceryCartActions.setCartData(result));
    const cancel = () => request.onResolutionCancel?.();
    const question = navigator.showModal({
      screen: "zarn.GroceryCartResolutionScreen",
      passProps: {
        items,
        title: message?.title,
        description: message?.description,
        resolutionActions: options,
        newSlot,
        currentSlot,
        onContinue: (option: GroceryResolutionOption) => request.onResolutionContinue?.(option),
        onCancel: cancel,
      },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
    // A question that doesn't come can't be answered, and whoever asked must not wait for it.
    void question.catch((failure) => {
      cancel();
      throw failure;
    });
    return { isResolution: true, udpatedCartData: result ?? undefined };
  }

  /** `onDone` gets what the cart says of the coupon, and isn't called where the request failed. */
  static applyCoupon({ couponCode, onDone }: CouponRequest): void {
    GroceryAnalytics.trackCouponUse(couponCode);
    appStore.dispatch(
      GroceryCartActions.setCouponCode({ couponCode }, (discount) => {
        const { errorType, isCustomMessage: isCustomError, msgLinks: link } = discount?.error ?? {};
        if (discount?.error)
          GroceryAnalytics.trackCouponError({ couponCode, errorType, isCustomError, link });
        else GroceryAnalytics.trackCouponSuccess(couponCode);
        onDone?.(discount);
      }),
    );
    Keyboard.dismiss();
  }

  /** What an option of the help centre does, one of `GroceryOrderComplaintCenterActionTypes`. */
  static handleHelpCenterActions(
    action: string | undefined,
    onReportIssue?: () => void,
    phoneNumber?: string,
    navigator?: ScreenNavigator,
  ): void {
    const { EXIT, CALL_CS, REPORT_AN_ISSUE, ORDER_DETAILS } = GroceryOrderComplaintCenterActionTypes;
    if (action === REPORT_AN_ISSUE) onReportIssue?.();
    else if (action === CALL_CS && phoneNumber) callPhone(phoneNumber);
    else if (action === ORDER_DETAILS) void navigator?.dismissModal();
    else if (action === EXIT) {
      platform.navigation.dismissAllModals().catch(() => undefined);
      EventEmitter.handleDeepLink({ link: "/", payload: "inAppDeepLink" });
    }
  }
}
