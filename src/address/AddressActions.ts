import type { AddressData } from "../marketplace/WhoamiData";
import { names } from "../store/names";

export const AddressActionTypes = names(
  "ADDRESS_CREATE",
  "ADDRESS_CREATE_SUCCESS",
  "ADDRESS_CREATE_FAILURE",
  "ADDRESS_UPDATE",
  "ADDRESS_UPDATE_SUCCESS",
  "ADDRESS_UPDATE_FAILURE",
  "ADDRESSES_GET",
  "ADDRESSES_GET_SUCCESS",
  "ADDRESSES_GET_FAILURE",
  "ADDRESS_DELETE",
  "ADDRESS_DELETE_SUCCESS",
  "ADDRESS_SET_DEFAULT_ADDRESS",
  "ADDRESS_SET_GROCERY_DEFAULT_ADDRESS",
  "ADDRESS_SET_DEFAULT_ADDRESS_SUCCESS",
  "ADDRESS_SET_DEFAULT_ADDRESS_FAILURE",
  "ADDRESS_CLEAR_MESSAGE",
  "ADDRESS_CLEAR",
  "ADDRESS_SCREEN_STATE_CHANGE",
);

export const AddressActions = {
  getAddresses: (
    location?: string,
    onSuccess?: (addresses: readonly AddressData[]) => void,
    onFailure?: (error: unknown) => void,
  ) => ({ type: AddressActionTypes.ADDRESSES_GET, location, onSuccess, onFailure }),
  getAddressesSuccess: (addresses: readonly AddressData[], giftEnabled = false) => ({
    type: AddressActionTypes.ADDRESSES_GET_SUCCESS,
    addresses,
    giftEnabled,
  }),
  getAddressesFailure: (message: string) => ({ type: AddressActionTypes.ADDRESSES_GET_FAILURE, message }),
};
