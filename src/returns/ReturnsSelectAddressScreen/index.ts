export {
  ReturnsSelectAddressScreen as default,
  type ReturnsSelectAddressScreenProps,
} from "./ReturnsSelectAddressScreen";
