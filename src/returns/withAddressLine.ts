import type { AddressData } from "../address/AddressData";

/** An address with all of it in one line, as the cards of addresses show it. A line that it has already stays. */
export const withAddressLine = <Address extends AddressData & { address?: string }>(
  address: Address,
  beforeCity = " ",
) => ({
  address: [[address.streetAddress, address.area].filter(Boolean).join(" "), address.city?.name]
    .filter(Boolean)
    .join(beforeCity),
  ...address,
});
