import { NavigationUtil } from "../../src/analytics/NavigationUtil";
import { getItemUniqueIdentifier } from "../../src/basket/getItemUniqueIdentifier";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { appStore } from "../../src/store/appStore";
import { GroceryCartActions } from "./GroceryCartActions";
import type {
  GroceryCartData,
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

export class GroceryUtils {
  static getItemUniqueIdentifier = getItemUniqueIdentifier;

  static getFirstManualCheckoutSlot = (
    slots: readonly GroceryDeliverySlot[] | undefined,
  ): GroceryDeliverySlot | undefined => slots?.find((slot) => !slot.isAutoCheckout);

  /** Whether the customer is being asked, in which case the caller waits for one of the two callbacks. */
  static handleCartResolutionResponse(request: ResolutionRequest): {
    isResolution: boolean;
    /** Spelt as its readers do. */
    udpatedCartData?: GroceryCartData;
  } {
    const { navigator, resolutionRes, newSlot, currentSlot } = request;
    const { screenType, message, items, options, result } = resolutionRes as GroceryResolutionResponse;
    if (!screenType || screenType === "normal") return { isResolution: false };
    if (screenType === "updated") {
      appStore.dispatch(GroceryCartActions.getCartData(true));
      return { isResolution: false };
    }
    if (result) appStore.dispatch(GroceryCartActions.setCartData(result));
    void navigator.showModal({
      screen: "zarn.GroceryCartResolutionScreen",
      passProps: {
        items,
        title: message?.title,
        description: message?.description,
        resolutionActions: options,
        newSlot,
        currentSlot,
        onContinue: (option: GroceryResolutionOption) => request.onResolutionContinue?.(option),
        onCancel: () => request.onResolutionCancel?.(),
      },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
    return { isResolution: true, udpatedCartData: result ?? undefined };
  }
}
