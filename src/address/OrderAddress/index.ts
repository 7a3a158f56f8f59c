export { OrderAddress, type OrderAddressProps } from "./OrderAddress";
