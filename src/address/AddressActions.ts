import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { names } from "../store/names";
import type { AddressData } from "./AddressData";
import type { AddressRequest, GroceryAddressRequest } from "./AddressService";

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

type Addresses = readonly AddressData[];
type Id = AddressData["id"];

/** What every change and load of the address book ends in. */
const stored =
  <const Type extends string>(type: Type) =>
  (addresses: Addresses = [], giftEnabled = false) => ({ type, addresses, giftEnabled });

const failed =
  <const Type extends string>(type: Type) =>
  (message = "") => ({ type, message });

export const AddressActions = {
  /** `onSuccess` gets the address book as the server sent it, and the new address's id. */
  createAddress: (
    address: AddressRequest,
    onSuccess?: (addresses: readonly AddressData[], idCreated: Id) => void,
  ) => ({ type: AddressActionTypes.ADDRESS_CREATE, address, onSuccess }),
  createAddressSuccess: stored(AddressActionTypes.ADDRESS_CREATE_SUCCESS),
  createAddressFailure: failed(AddressActionTypes.ADDRESS_CREATE_FAILURE),

  updateAddress: (id: Id, address: AddressRequest, onSuccess?: () => void) => ({
    type: AddressActionTypes.ADDRESS_UPDATE,
    id,
    address,
    onSuccess,
  }),
  updateAddressSuccess: stored(AddressActionTypes.ADDRESS_UPDATE_SUCCESS),
  updateAddressFailure: failed(AddressActionTypes.ADDRESS_UPDATE_FAILURE),

  /** `onDone` runs in either case. */
  deleteAddress: (id: Id, onDone?: () => void) => ({ type: AddressActionTypes.ADDRESS_DELETE, id, onDone }),
  deleteAddressSuccess: stored(AddressActionTypes.ADDRESS_DELETE_SUCCESS),

  /** `location` is one of `AddressActionLocation`; `params` go into the query. */
  getAddresses: (
    location?: string,
    onSuccess?: (addresses: Addresses) => void,
    onFailure?: (error: unknown) => void,
    params?: Record<string, unknown>,
  ) => ({ type: AddressActionTypes.ADDRESSES_GET, location, onSuccess, onFailure, params }),
  getAddressesSuccess: stored(AddressActionTypes.ADDRESSES_GET_SUCCESS),
  getAddressesFailure: failed(AddressActionTypes.ADDRESSES_GET_FAILURE),

  /** From now on the current marketplace delivers there; the empty text selects no address. */
  setDefaultAddress: (id: Id, onSuccess?: () => void, onFailure?: () => void) => ({
    type: AddressActionTypes.ADDRESS_SET_DEFAULT_ADDRESS,
    id,
    onSuccess,
    onFailure,
  }),
  /**
   * The same for the grocery cart, which may have to change with the address. Then the customer is asked, and
   * `onResolutionContinue` gets the answer to send along.
   */
  setGroceryDefaultAddress: (
    requestBody: GroceryAddressRequest,
    onResolutionContinue: ((resolutionAction: unknown) => void) | undefined,
    navigator: ScreenNavigator,
    onSuccess?: () => void,
  ) => ({
    type: AddressActionTypes.ADDRESS_SET_GROCERY_DEFAULT_ADDRESS,
    requestBody,
    onResolutionContinue,
    navigator,
    onSuccess,
  }),
  setDefaultAddressSuccess: stored(AddressActionTypes.ADDRESS_SET_DEFAULT_ADDRESS_SUCCESS),
  setDefaultAddressFailure: failed(AddressActionTypes.ADDRESS_SET_DEFAULT_ADDRESS_FAILURE),

  clearMessage: () => ({ type: AddressActionTypes.ADDRESS_CLEAR_MESSAGE }),
  clear: () => ({ type: AddressActionTypes.ADDRESS_CLEAR }),
};
