export { CustomerReviewItem } from "./CustomerReviewItem";
