export { OrderShipment } from "./OrderShipment";
