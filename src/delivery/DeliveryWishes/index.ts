export { type DeliveryWish, DeliveryWishes } from "./DeliveryWishes";
