export {
  ClaimsSelectAddressScreen as default,
  type ClaimsSelectAddressScreenProps,
} from "./ClaimsSelectAddressScreen";
