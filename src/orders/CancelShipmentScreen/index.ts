export { CancelShipmentScreen as default, type CancelShipmentScreenProps } from "./CancelShipmentScreen";
