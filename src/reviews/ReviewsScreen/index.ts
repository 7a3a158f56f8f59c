export { ReviewsScreen as default, type ReviewsScreenProps } from "./ReviewsScreen";
