export {
  ClaimsReasonInfoScreen as default,
  type ClaimsReasonInfoScreenProps,
} from "./ClaimsReasonInfoScreen";
