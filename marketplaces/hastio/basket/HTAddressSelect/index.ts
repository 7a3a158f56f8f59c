export { HTAddressLabelTag } from "./HTAddressLabelTag";
export { HTAddressSelect, type HTAddressSelectProps } from "./HTAddressSelect";
