export {
  ReturnsReasonInfoScreen as default,
  type ReturnsReasonInfoScreenProps,
} from "./ReturnsReasonInfoScreen";
