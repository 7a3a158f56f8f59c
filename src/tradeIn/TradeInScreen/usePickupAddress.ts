/*
 * Finds the address where the old device is fetched, tells whether it is served, and opens the
 * screen on which another can be chosen. The addresses live in the app's store; the hook keeps
 * only the id that was chosen and looks the address up on each render, so changes in the store
 * come through. Before a choice is made getSelectedAddress decides.
 */
import { useEffect, useState } from "react";
import type { AddressData } from "../../address/AddressData";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { useAddressActions } from "../../address/useAddressActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { AddressTypes } from "../../marketplace/AddressTypes";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { AddressActionLocation } from "../../store/statuses";

/** Where the old device is fetched. */
export function usePickupAddress(navigator: ScreenNavigator, allowedCities: readonly (string | number)[]) {
  const addresses = useAppSelector(({ address }) => address.addresses);
  const { getAddresses } = useAddressActions();
  const [chosenId, setChosenId] = useState<AddressData["id"]>();
  // One that has been deleted since is none; the default one would be a surprise.
  const address: AddressData =
    (chosenId === undefined ? getSelectedAddress(addresses) : addresses.find(({ id }) => id === chosenId)) ??
    {};

  const isEmpty = addresses.length === 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for who comes here first of all
  useEffect(() => {
    // Addresses that are already in the store are used as they are.
    if (isEmpty) getAddresses(AddressActionLocation.ADDRESS_SELECTION_SCREEN);
  }, []);

  // The address screen hands over a list of its own, which is searched in place of the one from
  // this render when given. No id, an unknown id or an address without a city all give an empty
  // string.
  const getSelectedCityId = (id: AddressData["id"], list = addresses) =>
    (id && list.find((one) => one.id === id)?.city?.id) || "";
  // The city must be among the allowed ones, and the address neither a collection point nor a gift
  // address. City ids are compared strictly, so 12 does not match "12".
  const isAddressSupported = ({ city, collectionType, type }: AddressData) =>
    allowedCities.some((id) => id === city?.id) && !collectionType && type !== AddressTypes.GIFT;

  // The trade-in screen spreads this object into AddressRow, so address and isSupported must keep
  // the names of that row's props.
  return {
    address,
    cityId: getSelectedCityId(address.id),
    isSupported: isAddressSupported(address),
    openAddressesScreen: () => {
      AnalyticsZAT.track("touch_tradein_change_address", { cid: getSelectedCityId(address.id) });
      void navigator.showModal({
        screen: "zarn.AddressSelectScreen",
        passProps: {
          isTradeInAddress: true,
          preSelectedAddressId: address.id,
          tradeInSupportedCities: allowedCities,
          onConfirmAddress: (id, list) => {
            AnalyticsZAT.track("tradein_address_changed", { cid: getSelectedCityId(id, list) });
            // Only the id is kept: if the store's list does not hold it, the address is empty
            // until it does.
            setChosenId(id);
          },
        },
      });
    },
  };
}
