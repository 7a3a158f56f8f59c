import type { AddressData } from "../address/AddressData";
import { joinWords } from "../i18n/joinWords";

/** An address with all of it in one line, as the cards of addresses show it. A line that it has already stays. */
export const withAddressLine = <Address extends AddressData & { address?: string }>(address: Address) => ({
  address: joinWords([address.streetAddress, address.area, address.city?.name]),
  ...address,
});
