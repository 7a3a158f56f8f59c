export { HTPaymentReview as default, type HTPaymentReviewProps } from "./HTPaymentReview";
