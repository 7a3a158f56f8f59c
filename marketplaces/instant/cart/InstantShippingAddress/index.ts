export { InstantShippingAddress } from "./InstantShippingAddress";
