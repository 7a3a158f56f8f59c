export {
  DailyOrderShipmentsScreen as default,
  type DailyOrderShipmentsScreenProps,
} from "./DailyOrderShipmentsScreen";
