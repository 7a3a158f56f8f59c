export {
  ReturnsUpdateAddressScreen as default,
  type ReturnsUpdateAddressScreenProps,
} from "./ReturnsUpdateAddressScreen";
