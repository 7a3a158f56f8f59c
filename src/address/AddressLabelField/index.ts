export { AddressLabelField } from "./AddressLabelField";
