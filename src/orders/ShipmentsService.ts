/*
 * Reads a shipment and changes the address of a return request; outside production, shipments come
 * from the staging address.
 */
import { ApiClient } from "../api/ApiClient";
import config from "../api/altConfig";
import { toPath } from "../api/toPath";
import type { ShipmentData } from "./ShipmentData";

export const ShipmentsService = {
  /** Parcels have a server of their own. */
  getShipmentDetails: (number: string) =>
    ApiClient.get<ShipmentData>(toPath`/_svc/customer-v1/customer/shipments/${number}`, {
      baseURL: config.env === "production" ? config.productionShipmentsUrl : config.stagingShipmentsUrl,
    }),
  // Names no `baseURL`, so unlike the request above it goes wherever `ApiClient` sends by default.
  updateShipmentAddress: (requestNumber: string, body: object) =>
    ApiClient.post(toPath`/_svc/customer-v1/customer/return-request/${requestNumber}/address`, body),
};
