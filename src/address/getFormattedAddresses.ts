import { present } from "../utils/present";
import type { AddressData } from "./AddressData";
import type { AddressListResponse } from "./AddressService";

/** The address book of an answer, with the selected address marked as the server names it. */
export function getFormattedAddresses({ data: answer }: { data: AddressListResponse }): AddressData[] {
  const addresses = present(answer?.data);
  const { selected } = answer ?? {};
  if (!selected || Object.keys(selected).length === 0) return addresses;
  return addresses.map((address) => ({ ...address, defaultShipping: address.id === selected.id }));
}
