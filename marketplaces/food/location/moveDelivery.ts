import { InitUtil } from "../../../src/account/InitUtil";
import { AddressActions } from "../../../src/address/AddressActions";
import type { ServerPosition } from "../../../src/address/AddressService";
import { placePin } from "../../../src/address/placePin";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { WhoamiActions } from "../../../src/marketplace/whoami";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { AppStore } from "../../../src/store/appStore";

/** The food goes to this place, which is no address yet. */
export async function changePin({ dispatch }: AppStore, position: ServerPosition): Promise<void> {
  const marketplace = Marketplace.getSelectedMarketplace();
  try {
    const pin = await placePin(position);
    // Each marketplace has a pin of its own, and the customer may have gone to another.
    if (marketplace !== Marketplace.getSelectedMarketplace()) return;
    dispatch(WhoamiActions.setWhoamiPin(pin));
    dispatch(WhoamiActions.getWhoami());
    InitUtil.triggerCartAndCatalogReload();
  } catch (error) {
    showGenericError(getDefaultApiError(error));
  }
}

/** The food goes to a new address, which the customer places on the map: from here, or from the pin. */
export function createAddress(
  { dispatch, getState }: AppStore,
  navigator: ScreenNavigator,
  position?: ServerPosition,
): void {
  AnalyticsZAT.track("gps_address_create_click");
  const pin = getState().whoami.selectedPin;
  void navigator.showModal({
    screen: "zarn.AddressMapScreen",
    passProps: {
      location: { latitude: position?.lat || pin?.lat, longitude: position?.lng || pin?.lng },
      onCreateAddress: (_addresses: unknown, id = "") =>
        dispatch(AddressActions.setDefaultAddress(id, () => InitUtil.triggerCartAndCatalogReload())),
    },
  });
}
