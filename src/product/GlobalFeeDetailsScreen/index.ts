export {
  GlobalFeeDetailsScreen,
  GlobalFeeDetailsScreen as default,
  type GlobalFeeDetailsScreenProps,
} from "./GlobalFeeDetailsScreen";
