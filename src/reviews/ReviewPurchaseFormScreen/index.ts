export {
  ReviewPurchaseFormScreen as default,
  type ReviewPurchaseFormScreenProps,
} from "./ReviewPurchaseFormScreen";
