import { NavigationUtil } from "../../src/analytics/NavigationUtil";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { appStore } from "../../src/store/appStore";
import { GroceryCartActions } from "./GroceryCartActions";
import type { GroceryCartState } from "./groceryCart";

type GroceryCartData = GroceryCartState["cartData"];

/** An answer after which the customer may have to agree to a change of the cart. */
export interface GroceryResolutionResponse {
  screenType?: string;
  message?: { title?: string; description?: string };
  items?: readonly object[];
  options?: readonly { code: string; value: string }[];
  /** The cart after the change. */
  result?: GroceryCartData;
}

interface ResolutionRequest {
  navigator: ScreenNavigator;
  resolutionRes: GroceryResolutionResponse;
  newSlot?: object;
  currentSlot?: object;
  /** Gets the option that the customer chose. */
  onResolutionContinue?: (option: unknown) => void;
  onResolutionCancel?: () => void;
}

export class GroceryUtils {
  /** Whether the customer is being asked, in which case the caller waits for one of the two callbacks. */
  static handleCartResolutionResponse(request: ResolutionRequest): {
    isResolution: boolean;
    /** Spelt as its readers do. */
    udpatedCartData?: GroceryCartData;
  } {
    const { navigator, resolutionRes, newSlot, currentSlot } = request;
    const { screenType, message, items, options, result } = resolutionRes;
    if (screenType === "normal") return { isResolution: false };
    if (screenType === "updated") {
      appStore.dispatch(GroceryCartActions.getCartData(true));
      return { isResolution: false };
    }
    if (result) appStore.dispatch(GroceryCartActions.getCartDataSuccess(result));
    void navigator.showModal({
      screen: "zarn.GroceryCartResolutionScreen",
      passProps: {
        items,
        title: message?.title,
        description: message?.description,
        resolutionActions: options,
        newSlot,
        currentSlot,
        onContinue: (option: unknown) => request.onResolutionContinue?.(option),
        onCancel: () => request.onResolutionCancel?.(),
      },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
    return { isResolution: true, udpatedCartData: result };
  }
}
