export type { AddressDraft } from "./AddressForm";
export { AddressFormScreen as default, type AddressFormScreenProps } from "./AddressFormScreen";
