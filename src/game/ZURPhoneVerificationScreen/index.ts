export {
  ZURPhoneVerificationScreen as default,
  type ZURPhoneVerificationScreenProps,
} from "./ZURPhoneVerificationScreen";
