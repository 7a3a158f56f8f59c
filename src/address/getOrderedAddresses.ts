import type { AddressData } from "./AddressData";

/** The selected address first, the others as the server has them. */
export function getOrderedAddresses(addresses: readonly AddressData[]): AddressData[] {
  const isSelected = ({ defaultShipping }: AddressData) => !!defaultShipping;
  return [...addresses.filter(isSelected), ...addresses.filter((address) => !isSelected(address))];
}
