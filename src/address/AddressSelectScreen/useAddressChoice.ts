/*
 * Holds the state and the steps of choosing an address: loading, picking, adding, verifying a
 * phone and confirming. The addresses live in the store and only the selected id and the tab are
 * kept here, so `chosen` is worked out afresh at each render. `confirm` passes through phone
 * verification where the address needs it and ends in `confirmAddress`, which either sets the
 * default address or hands the id to the opener.
 */
import { useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from "react";
import { platform } from "../../../platform";
import { InitUtil } from "../../account/InitUtil";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { showGenericError } from "../../api/showGenericError";
import { AddressTypes } from "../../marketplace/AddressTypes";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { appStore } from "../../store/appStore";
import { AddressActionLocation, AddressTabType, OTPLocations } from "../../store/statuses";
import type { AddressData } from "../AddressData";
import { getSelectedAddress } from "../getSelectedAddress";
import { trackAddAddress } from "../trackAddAddress";
import { useAddressActions } from "../useAddressActions";
import type { AddressSelectScreenProps } from "./AddressSelectScreenProps";

type Addresses = readonly AddressData[];

const isCollected = ({ type }: AddressData) => type === AddressTypes.COLLECTION;

const tabOf = (address: AddressData): number =>
  isCollected(address) ? AddressTabType.COLLECTION : AddressTabType.ADDRESSES;

/** What a tab lists. */
export const groupOf = (addresses: Addresses, tab: number) =>
  addresses.filter((address) => isCollected(address) === (tab === AddressTabType.COLLECTION));

/**
 * A failed dismissal is swallowed, so callers can drop the promise without an unhandled rejection.
 */
const closeModals = () =>
  platform.navigation
    .dismissAllModals({ animations: { dismissModal: { enabled: false } } })
    .catch(() => undefined);

export function useAddressChoice(props: AddressSelectScreenProps) {
  const { navigator, isGlobalAddressChange, isTradeInAddress, tradeInSupportedCities, trackingParams } =
    props;
  const addressActions = useAddressActions();
  const saved = useAppSelector(({ address }) => address.addresses);
  const addresses = useMemo(
    () => (isTradeInAddress ? saved.filter(({ collectionType }) => !collectionType) : saved),
    [saved, isTradeInAddress],
  );
  const [selectedAddressId, setSelectedAddressId] = useState(props.preSelectedAddressId);
  const [activeTab, setActiveTab] = useState<number>(AddressTabType.ADDRESSES);
  const isPageTracked = useRef(false);

  // Outside trade-in every address qualifies. Within it, gifts are out and the city must match by
  // strict equality: with supported ids 3 and 7, a city id of 7 passes but the text "7" does not.
  // A missing list admits none.
  const isSelectable = ({ city, type }: AddressData): boolean =>
    !isTradeInAddress ||
    (type !== AddressTypes.GIFT && !!tradeInSupportedCities?.some((id) => id === city?.id));
  /** One that has been deleted, or that can't be chosen here, is no choice. */
  const chosen = addresses.find((address) => address.id === selectedAddressId && isSelectable(address));

  // Takes the list as an argument because, right after a load, `addresses` still belongs to the
  // render before it.
  const trackTab = (tab: number, list: Addresses) =>
    AnalyticsZAT.trackPage("addresses", {
      ...trackingParams,
      ...(Marketplace.has("collectionPoints") && {
        type: tab === AddressTabType.COLLECTION ? "locker" : "address",
        num: groupOf(list, tab).length,
      }),
    });

  const loadAddresses = (onLoad?: (addresses: Addresses) => void) =>
    addressActions.getAddresses(AddressActionLocation.ADDRESS_SELECTION_SCREEN, (list) => {
      const selected = getSelectedAddress(list);
      const tab = props.initialActiveAddressTab ?? tabOf(selected);
      // Reloads come through here too; the ref lets just the first answer count as a page view.
      if (!isPageTracked.current) trackTab(tab, list);
      isPageTracked.current = true;
      setActiveTab(tab);
      // An id already set by the opener or the customer outlives a reload; the list's own
      // selection only fills a gap.
      setSelectedAddressId((id) => id ?? selected.id);
      onLoad?.(list);
    });

  const open = useEffectEvent(() => {
    Analytics.trackAddress("address_change");
    loadAddresses();
  });
  // Before anything is painted: the store may hold the selected address alone.
  useLayoutEffect(() => open(), []);

  // `chosen` comes from the render that made this closure, so a fresh `list` changes what the
  // opener receives, not which id.
  const confirmAddress = (list: Addresses = addresses) => {
    Analytics.trackAddress("address_confirm");
    AnalyticsZAT.track("address_pin_confirm", { pn: "page_addresses" });
    if (isGlobalAddressChange) {
      // With nothing chosen, the empty text is passed. The screen closes in the success callback
      // alone, so a failure leaves it open with the error.
      addressActions.setDefaultAddress(
        chosen?.id ?? "",
        () => {
          InitUtil.triggerCartAndCatalogReload();
          void navigator.dismissModal();
        },
        () => showGenericError(appStore.getState()?.address.message ?? ""),
      );
      return;
    }
    props.onConfirmAddress?.(chosen?.id, list);
    if (isTradeInAddress) void navigator.dismissModal();
  };

  const verifyPhone = (shippingAddress: AddressData) => {
    const onDone = () => {
      if (isGlobalAddressChange) {
        // The chooser stays until the server has agreed.
        confirmAddress();
      } else if (props.returnLatestAddressesOnVerify) {
        // Confirming waits for the new list, so the opener gets addresses loaded after the
        // verification.
        loadAddresses((latest) => {
          confirmAddress(latest);
          void closeModals();
        });
      } else {
        confirmAddress();
        loadAddresses();
        void closeModals();
      }
    };
    // `dismissOnVerify` is set just for the global change, the one branch of `onDone` that doesn't
    // call `closeModals`.
    void navigator.showModal({
      screen: "zarn.PhoneVerificationScreen",
      passProps: {
        shippingAddress,
        location: OTPLocations.PRE_CHECKOUT,
        dismissOnVerify: isGlobalAddressChange,
        onDone,
      },
    });
  };

  // A created id that isn't in the list arrives here as undefined and changes nothing.
  const choose = (address?: AddressData) => {
    if (!address) return;
    setSelectedAddressId(address.id);
    setActiveTab(tabOf(address));
  };

  const addAddress = (isCollectionPointSelection: boolean) => {
    if (isCollectionPointSelection) {
      AnalyticsZAT.track("locker_add", { pn: "page_addresses", plx: trackingParams?.plx });
    } else {
      trackAddAddress();
    }
    const chooseCreated = (list: Addresses, id: AddressData["id"]) =>
      choose(list.find((address) => address.id === id));
    void navigator.showModal({
      screen: "zarn.AddressMapScreen",
      passProps: {
        disableCollectionPoints: isTradeInAddress,
        isCollectionPointSelection,
        trackingParams: { pn: "new_address_page" },
        onCreateAddress: chooseCreated,
        onCreateUnseen: chooseCreated,
        onSelectCollectionPointAddress: choose,
      },
    });
  };

  return {
    addresses,
    addressActions,
    chosen,
    activeTab,
    isSelectable,
    loadAddresses,
    addAddress,

    // The selection stays as it is, so the chosen address may be in the tab that isn't shown.
    changeTab(tab: number) {
      setActiveTab(tab);
      trackTab(tab, addresses);
    },

    select(id: AddressData["id"]) {
      Analytics.trackAddress("address_select_default");
      setSelectedAddressId(id);
    },

    // Missing flags mean no verification: an address without `isPhoneVerified` counts as verified,
    // and so does having no choice at all.
    confirm() {
      const { requiresPhoneVerification = false, isPhoneVerified = true } = chosen ?? {};
      if (chosen && requiresPhoneVerification && !isPhoneVerified) verifyPhone(chosen);
      else confirmAddress();
    },
  };
}

export type AddressChoice = ReturnType<typeof useAddressChoice>;
