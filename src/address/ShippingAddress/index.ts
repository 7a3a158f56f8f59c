export { DeliveryWarningRow } from "./DeliveryWarningRow";
export { ShippingAddress, type ShippingAddressProps } from "./ShippingAddress";
export type { DeliveryWarning, ShownAddress } from "./ShownAddress";
