/*
 * Registers the address screens with their loaders and headers, and declares the parameters each
 * one takes. Names and parameters are tied together by type, so a new screen needs an entry in
 * both places. The two screens wrapped in `forCustomers` are the address list and the address
 * selection.
 */
import { forCustomers } from "../account/forCustomers";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { AddressFormScreenProps } from "./AddressFormScreen";
import type { AddressMapScreenProps } from "./AddressMapScreen";
import type { AddressSelectScreenProps } from "./AddressSelectScreen";
import type { GooglePlacesScreenProps } from "./GooglePlacesScreen";
import type { InitMapScreenProps } from "./InitMapScreen";
import type { NationalAddressSearchScreenProps } from "./NationalAddressSearchScreen";

/**
 * Merges into the interface of the navigation module, so these names and parameters are known
 * wherever ScreenParams is used.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    AddressesScreen: object;
    AddressSelectScreen: ParamsOf<AddressSelectScreenProps>;
    AddressFormScreen: ParamsOf<AddressFormScreenProps>;
    AddressMapScreen: ParamsOf<AddressMapScreenProps>;
    AddressMapScreenWithouCancel: ParamsOf<AddressMapScreenProps>;
    InitMapScreen: ParamsOf<InitMapScreenProps>;
    InitMapScreenWithoutCancel: ParamsOf<InitMapScreenProps>;
    GooglePlacesScreen: ParamsOf<GooglePlacesScreenProps>;
    NationalAddressSearchScreen: ParamsOf<NationalAddressSearchScreenProps>;
  }
}

const { BACK_NO_LOGO, CLOSE_NO_LOGO } = HeaderTypes;
/**
 * Each loader serves two screen names that differ only in their header. As functions, they import
 * the module when called and not when this table is read.
 */
const loadMap = () => import("./AddressMapScreen");
const loadPin = () => import("./InitMapScreen");

/**
 * The header is what sets the paired names apart: the map has a close or a back header, the pin
 * screen a close header or none given here.
 */
export const screens: Screens = {
  AddressesScreen: forCustomers({ load: () => import("./AddressesScreen"), header: BACK_NO_LOGO }),
  AddressSelectScreen: forCustomers({ load: () => import("./AddressSelectScreen"), header: CLOSE_NO_LOGO }),
  AddressFormScreen: { load: () => import("./AddressFormScreen"), header: CLOSE_NO_LOGO },
  AddressMapScreen: { load: loadMap, header: CLOSE_NO_LOGO },
  /** Spelt as it is registered. */
  AddressMapScreenWithouCancel: { load: loadMap, header: BACK_NO_LOGO },
  InitMapScreen: { load: loadPin, header: CLOSE_NO_LOGO },
  InitMapScreenWithoutCancel: { load: loadPin },
  GooglePlacesScreen: { load: () => import("./GooglePlacesScreen"), header: CLOSE_NO_LOGO },
  NationalAddressSearchScreen: {
    load: () => import("./NationalAddressSearchScreen"),
    header: CLOSE_NO_LOGO,
  },
};
