export { AddressFormScreen as default, type AddressFormScreenProps } from "./AddressFormScreen";
