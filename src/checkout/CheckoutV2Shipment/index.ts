export { CheckoutV2Shipment } from "./CheckoutV2Shipment";
