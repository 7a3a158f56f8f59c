export {
  PasswordDisclaimerScreen as default,
  type PasswordDisclaimerScreenProps,
} from "./PasswordDisclaimerScreen";
