export { DeliveryReviewScreen as default, type DeliveryReviewScreenProps } from "./DeliveryReviewScreen";
