import type { AddressData } from "./AddressData";

/** The address with this id or code, else the default one, else the first, else an empty one. */
export function getSelectedAddress(
  addresses: readonly AddressData[] = [],
  idOrCode?: string | number | null,
): AddressData {
  return (
    (idOrCode && addresses.find(({ id, addressCode }) => id === idOrCode || addressCode === idOrCode)) ||
    addresses.find(({ defaultShipping }) => defaultShipping) ||
    addresses[0] ||
    {}
  );
}
