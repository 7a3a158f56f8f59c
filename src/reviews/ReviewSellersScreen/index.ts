export { ReviewSellersScreen as default, type ReviewSellersScreenProps } from "./ReviewSellersScreen";
