import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";
import type { GameCardBrand, GameCardCatalog, GameCardPastOrder, GameCardPurchase } from "./GameCardData";

/** Worked out with the first call, when the stored environment is known, and kept from then on. */
let baseURL: string | undefined;
const atService = () => {
  baseURL ??= getServiceBaseUrl("", "mp-gamecards-api");
  return { baseURL };
};

export const GameCardsService = {
  getCatalog: () => ApiClient.get<GameCardCatalog>("/config", atService()),
  getBrand: (brandCode: string) =>
    ApiClient.get<GameCardBrand>(`/catalog/brand?brand_code=${encodeURIComponent(brandCode)}`, atService()),
  purchase: (request: object) => ApiClient.post<GameCardPurchase>("/order", request, atService()),
  getOrderById: (request: object) => ApiClient.post<object>("/order/status", request, atService()),
  getPastOrders: () =>
    ApiClient.get<{ orders?: readonly GameCardPastOrder[] }>("/order/history", atService()),
  resendEmail: (orderNr: string) => ApiClient.post("/order/resend_email", { orderNr }, atService()),
};
