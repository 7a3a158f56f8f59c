export { FreeShippingTracker } from "./FreeShippingTracker";
