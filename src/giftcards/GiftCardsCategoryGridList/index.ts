export { GiftCardsCategoryGridList, viewAll } from "./GiftCardsCategoryGridList";
