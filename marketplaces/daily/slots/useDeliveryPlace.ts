/*
 * Gives the default shipping address, a one-line text for it and a way to change it. Without an
 * address, a pin on the map stands in, and change opens the map instead of the address list.
 */
import type { AddressData } from "../../../src/address/AddressData";
import { NavigationUtil } from "../../../src/analytics/NavigationUtil";
import { ExperienceUtil } from "../../../src/marketplace/ExperienceUtil";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";

/**
 * With || an empty string falls through to the next field, which ?? would not allow.
 */
const areaOf = ({ streetAddress, selectedAddressArea, area }: AddressData = {}) =>
  streetAddress || selectedAddressArea || area;

/** Where groceries go: to the customer's address, or for now to the place where they look around. */
export function useDeliveryPlace() {
  const address = useAppSelector((state) => state.address.addresses.find((one) => one.defaultShipping));
  // The pin selected in whoami goes before the one of the current experience.
  const pin = useAppSelector(
    ({ whoami }) => whoami.selectedPin ?? ExperienceUtil.getCurrentExperience(whoami.data)?.selectedPin,
  );
  const change = (navigator: ScreenNavigator) =>
    void (address
      ? navigator.showModal({
          screen: "zarn.DailyAddressSelectScreen",
          options: NavigationUtil.getNonFullScreenModalOptions(),
        })
      : navigator.showModal({ screen: "zarn.InitMapScreen", passProps: { location: pin } }));
  return {
    address,
    /** In one line. */
    text: areaOf(address) || pin?.area || pin?.city?.name || "",
    change,
  };
}
