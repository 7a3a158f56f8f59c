export {
  SellerRatingInfoScreen,
  SellerRatingInfoScreen as default,
  type SellerRatingInfoScreenProps,
} from "./SellerRatingInfoScreen";
