export {
  OrderUpdateAddressV2Screen as default,
  type OrderUpdateAddressV2ScreenProps,
} from "./OrderUpdateAddressV2Screen";
