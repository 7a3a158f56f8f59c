export {
  NationalAddressSearchScreen as default,
  type NationalAddressSearchScreenProps,
} from "./NationalAddressSearchScreen";
