export { DiscountOffersScreen as default, type DiscountOffersScreenProps } from "./DiscountOffersScreen";
