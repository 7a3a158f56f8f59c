export {
  EmailVerificationScreen as default,
  type EmailVerificationScreenProps,
} from "./EmailVerificationScreen";
