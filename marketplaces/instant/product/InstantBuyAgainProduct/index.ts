export { type BuyAgainItem, InstantBuyAgainProduct } from "./InstantBuyAgainProduct";
