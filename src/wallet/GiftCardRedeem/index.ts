export { GiftCardRedeem } from "./GiftCardRedeem";
