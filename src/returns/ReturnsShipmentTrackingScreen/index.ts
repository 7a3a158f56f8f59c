export {
  ReturnsShipmentTrackingScreen as default,
  type ReturnsShipmentTrackingScreenProps,
} from "./ReturnsShipmentTrackingScreen";
