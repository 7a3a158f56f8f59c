export {
  PhoneVerificationScreen as default,
  type PhoneVerificationScreenProps,
} from "./PhoneVerificationScreen";
