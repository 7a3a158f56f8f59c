export {
  PhoneCodeListingScreen as default,
  type PhoneCodeListingScreenProps,
} from "./PhoneCodeListingScreen";
