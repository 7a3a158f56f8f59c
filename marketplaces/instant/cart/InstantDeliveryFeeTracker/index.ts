export { InstantDeliveryFeeTracker } from "./InstantDeliveryFeeTracker";
