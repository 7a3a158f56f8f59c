import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";
import type { GameCardBrand, GameCardPurchaseResult, GameCardsCatalog } from "./GameCardData";
import type { GameCardOrder, GameCardPurchase } from "./wire";

/** Worked out with the first call, when the stored environment is known, and kept from then on. */
let baseURL: string | undefined;
const atService = () => {
  baseURL ??= getServiceBaseUrl("", "mp-gamecards-api");
  return { baseURL };
};

/** One server sells game cards in all marketplaces. */
export const GameCardsService = {
  getCatalog: () => ApiClient.get<GameCardsCatalog>("/config", atService()),
  getBrand: (brandCode: string) =>
    ApiClient.get<GameCardBrand>(`/catalog/brand?brand_code=${encodeURIComponent(brandCode)}`, atService()),
  purchase: (request: GameCardPurchase) =>
    ApiClient.post<GameCardPurchaseResult>("/order", request, atService()),
  getOrderById: (question: { orderId: string }) =>
    ApiClient.post<GameCardOrder>("/order/status", question, atService()),
  getPastOrders: () =>
    ApiClient.get<{ orders?: readonly (GameCardOrder | null)[] | null }>("/order/history", atService()),
  resendEmail: (orderNr: string) => ApiClient.post("/order/resend_email", { orderNr }, atService()),
  /** By the address that the order names. */
  getInvoice: (address: string) => ApiClient.get<{ invoice_link?: string }>(address),
};
