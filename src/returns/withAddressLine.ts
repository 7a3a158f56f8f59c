import type { AddressData } from "../address/AddressData";
import { placeOf } from "../address/placeOf";

/** An address with all of it in one line, as the cards of addresses show it. A line that it has already stays. */
export const withAddressLine = <Address extends AddressData & { address?: string }>(address: Address) => ({
  address: placeOf(address),
  ...address,
});
