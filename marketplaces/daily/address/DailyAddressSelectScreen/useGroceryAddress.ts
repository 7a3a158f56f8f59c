/*
 * Keeps the selected address id for a grocery picker and makes that address the delivery address
 * on confirmation. The list is loaded on mount and preselects an address, while `chosen` is looked
 * up in the store at each render. Confirming asks for phone verification where it is due, then
 * writes the default address in the daily marketplace or the cart's address elsewhere. Both writes
 * end in `leave`, which reloads cart and catalog and closes the modal.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { InitUtil } from "../../../../src/account/InitUtil";
import type { AddressData } from "../../../../src/address/AddressData";
import { getSelectedAddress } from "../../../../src/address/getSelectedAddress";
import { useAddressActions } from "../../../../src/address/useAddressActions";
import { Analytics } from "../../../../src/analytics/Analytics";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";

/**
 * Takes the slot from the store at the time of the call, so tracking doesn't use a value from an
 * older render.
 */
const slotCode = () => appStore.getState()?.groceryCart.cartData.deliverySlot?.code;

/** Where the groceries go. The cart may have to change with it, which the server asks about first. */
export function useGroceryAddress(navigator: ScreenNavigator) {
  const addressActions = useAddressActions();
  const addresses = useAppSelector(({ address }) => address.addresses);
  const [selectedId, setSelectedId] = useState<AddressData["id"]>();
  /** As the address book has it now: its phone may have been verified, or it may be gone. */
  const chosen = addresses.find(({ id }) => id === selectedId);

  // Fills in an id only where there is none, so a reload doesn't undo what the customer picked.
  const loadAddresses = () =>
    addressActions.getAddresses(undefined, (list) =>
      setSelectedId((id) => id ?? getSelectedAddress(list).id),
    );

  // As an effect event it can call the current `loadAddresses` without making the effect run again
  // at each render.
  const open = useEffectEvent(() => {
    Analytics.trackAddress("address_change");
    AnalyticsZAT.trackPage("addresses");
    loadAddresses();
  });
  useEffect(() => open(), []);

  const leave = () => {
    InitUtil.triggerCartAndCatalogReload();
    void navigator.dismissModal();
  };
  // The first call sends the address key alone. If an action comes back, the same address is sent
  // again with `resolutionAction` added; the key is left out, not sent as undefined, while there
  // is none.
  const deliverTo = (address: AddressData, resolutionAction?: unknown) =>
    addressActions.setGroceryDefaultAddress(
      { selected_address: address.addressKey ?? "", ...(resolutionAction ? { resolutionAction } : {}) },
      (action) => deliverTo(address, action),
      navigator,
      () => {
        // Tracked before `leave`, whose reload may change the slot in the store.
        GroceryAnalytics.trackAddressSwitch(address.lat, address.lng, slotCode());
        leave();
      },
    );
  /** The first generation's cart goes to the default address. */
  const makeDefault = ({ id }: AddressData) =>
    addressActions.setDefaultAddress(id, leave, () =>
      showGenericError(I18n.t("common_something_went_wrong")),
    );

  return {
    addresses,
    addressActions,
    chosen,
    isSelectable: () => true,
    loadAddresses,

    // Changes local state only. Nothing is written until `confirm`.
    select(id: AddressData["id"]) {
      Analytics.trackAddress("address_select_default");
      setSelectedId(id);
    },

    addAddress() {
      Analytics.trackAddress("address_add");
      GroceryAnalytics.trackAddAddress();
      void navigator.showModal({
        screen: "zarn.AddressMapScreen",
        passProps: { onCreateAddress: (_, id) => setSelectedId(id) },
        options: NavigationUtil.getNonFullScreenModalOptions(),
      });
    },

    confirm() {
      // Nothing is chosen before the list has come, or once the selected address has gone from it.
      if (!chosen) return;
      Analytics.trackAddress("address_confirm");
      if (!chosen.requiresPhoneVerification || chosen.isPhoneVerified) {
        if (Marketplace.isDaily()) makeDefault(chosen);
        else deliverTo(chosen);
        return;
      }
      // Verification doesn't deliver by itself: it reloads the list, and the next `confirm` finds
      // the phone verified.
      void navigator.showModal({
        screen: "zarn.PhoneVerificationScreen",
        passProps: { shippingAddress: chosen, dismissOnVerify: true, onVerify: loadAddresses },
      });
    },
  };
}
