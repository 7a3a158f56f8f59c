export {
  ReturnsAcceptTermsScreen as default,
  type ReturnsAcceptTermsScreenProps,
} from "./ReturnsAcceptTermsScreen";
