export { CustomerReviewHeader } from "./CustomerReviewHeader";
