/*
 * Keeps the state of an address picker and carries out the choice. Opening it tracks the visit and
 * loads the address list, which preselects an address if none is selected yet. State holds only
 * the id, and the address itself is looked up in the store's list at each render. Confirming sends
 * an unverified phone to verification first, and otherwise writes to the subscriptions, the
 * grocery cart or the default address. The cart write calls itself again with the resolution it is
 * handed.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Alert } from "react-native";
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
import { useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { DailySubscriptionService } from "../../first/subscriptions/DailySubscriptionService";
import { useChange } from "../../useChange";
import type { DailyAddressSelectScreenProps } from "./DailyAddressSelectScreen";

/**
 * Read from the store when called, not through a selector, so a late callback gets the slot of
 * that moment and not that of an earlier render.
 */
const slotCode = () => appStore.getState()?.groceryCart.cartData.deliverySlot?.code;

/** Where the groceries go, or what is subscribed. */
export function useDailyAddress(props: DailyAddressSelectScreenProps) {
  const { navigator, isSubscription, subscriptionAddressCode, subscriptionView } = props;
  const addressActions = useAddressActions();
  const addresses = useAppSelector(({ address }) => address.addresses);
  const isDailySubAvailable = useAppSelector(({ cart }) => cart.isDailySubAvailable);
  const { isChanging, change } = useChange();
  const isHere = useIsHere();
  const [selectedId, setSelectedId] = useState<AddressData["id"]>();
  /** As the address book has it now: its phone may have been verified, or it may be gone. */
  const chosen = addresses.find(({ id }) => id === selectedId);

  // The updater keeps an id that is already there. A press made while the list loads therefore
  // wins over the preselection, and a reload after phone verification doesn't move the selection.
  const loadAddresses = () =>
    addressActions.getAddresses(undefined, (list) =>
      setSelectedId((id) => id ?? getSelectedAddress(list, subscriptionAddressCode).id),
    );

  // An effect event sees the current props without being a dependency, so the effect below can
  // keep its empty list and run on mount only.
  const open = useEffectEvent(() => {
    Analytics.trackAddress("address_change");
    AnalyticsZAT.trackPage("addresses");
    loadAddresses();
  });
  useEffect(() => open(), []);

  // Runs after requests, when the customer may have left already. Without the check it could
  // dismiss a modal opened since.
  const leave = () => {
    if (isHere()) void navigator.dismissModal();
  };

  const bringSubscriptions = ({ addressCode }: AddressData, isPageSub: boolean) =>
    change(
      () =>
        DailySubscriptionService.setSubscriptionPreferences(
          { addressCode, view: subscriptionView },
          isPageSub,
        ),
      (info) => {
        // The opener hears of the new preferences before the modal goes.
        props.onSubscriptionUpdateSuccess?.(info);
        leave();
      },
    );

  /** In the first generation. What is delivered by itself may go there, too. */
  const setDefault = (address: AddressData) =>
    addressActions.setDefaultAddress(
      address.id ?? "",
      () => {
        // The default address has changed by now, so cart and catalog reload whatever is answered
        // below.
        InitUtil.triggerCartAndCatalogReload();
        if (!isDailySubAvailable) {
          leave();
          return;
        }
        // "No" leaves at once and keeps the new default address. "Yes" leaves only after the
        // subscriptions have followed.
        Alert.alert("", I18n.t("change_auto_delivery_address"), [
          { text: I18n.t("no"), onPress: leave },
          { text: I18n.t("yes"), onPress: () => void bringSubscriptions(address, false) },
        ]);
      },
      () => showGenericError(I18n.t("common_something_went_wrong")),
    );

  /** The cart may have to change with it, which the server asks about first. */
  const setForCart = (address: AddressData, resolutionAction?: unknown) =>
    addressActions.setGroceryDefaultAddress(
      { selected_address: address.addressKey ?? "", ...(resolutionAction ? { resolutionAction } : {}) },
      (action) => setForCart(address, action),
      navigator,
      () => {
        // The slot is read before the reload is triggered, as that may replace the cart data it
        // comes from.
        GroceryAnalytics.trackAddressSwitch(address.lat, address.lng, slotCode());
        InitUtil.triggerCartAndCatalogReload();
        leave();
      },
    );

  // Subscriptions come first: with `isSubscription` set, neither the cart nor the default address
  // is touched, whatever the marketplace.
  const deliverTo = (address: AddressData) => {
    if (isSubscription) void bringSubscriptions(address, true);
    else if (Marketplace.isGrocery()) setForCart(address);
    else setDefault(address);
  };

  return {
    addresses,
    addressActions,
    chosen,
    isChanging,
    // Even an address with an unverified phone can be picked, because `confirm` deals with that.
    isSelectable: () => true,
    loadAddresses,

    select(id: AddressData["id"]) {
      Analytics.trackAddress("address_select_default");
      setSelectedId(id);
    },

    addAddress() {
      Analytics.trackAddress("address_add");
      GroceryAnalytics.trackAddAddress();
      // The new id may be selected before the store's list has the address. Until then `chosen` is
      // undefined and `confirm` does nothing.
      const selectCreated = (_: unknown, id: AddressData["id"]) => setSelectedId(id);
      void navigator.showModal({
        screen: "zarn.AddressMapScreen",
        passProps: { onCreateAddress: selectCreated, onCreateUnseen: selectCreated },
        options: Marketplace.isGrocery() ? NavigationUtil.getNonFullScreenModalOptions() : undefined,
      });
    },

    confirm() {
      if (!chosen) return;
      Analytics.trackAddress("address_confirm");
      if (!chosen.requiresPhoneVerification || chosen.isPhoneVerified) {
        deliverTo(chosen);
        return;
      }
      // Verifying only reloads the list. The selection stays, `chosen` picks up the new state of
      // the phone, and the customer confirms once more.
      void navigator.showModal({
        screen: "zarn.PhoneVerificationScreen",
        passProps: { shippingAddress: chosen, dismissOnVerify: true, onVerify: loadAddresses },
      });
    },
  };
}
