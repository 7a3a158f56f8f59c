export {
  InstantBuyAgainReviewScreen as default,
  type InstantBuyAgainReviewScreenProps,
} from "./InstantBuyAgainReviewScreen";
