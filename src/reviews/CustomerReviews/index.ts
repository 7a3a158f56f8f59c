export { CustomerReviews, type CustomerReviewsProps } from "./CustomerReviews";
