/*
 * Wraps the trade-in endpoints of the server, each as one request through ApiClient whose result
 * is handed back as it comes. Codes found in one answer feed the next question: a brand leads to
 * its models, a model to its attributes and assets, an asset to its valuation. Creating an order
 * is the one POST.
 */
import { ApiClient } from "../api/ApiClient";
import type {
  TradeInAttributes,
  TradeInBrands,
  TradeInModels,
  TradeInOrder,
  TradeInOrderStatus,
  TradeInSteps,
  TradeInValuation,
} from "./TradeInData";
import type { NewTradeInOrder, TradeInOrderRequest } from "./wire";

const service = "/_svc/mp-aftersales-api/tradein";
/**
 * Keeps a code within its own parameter: "B&1" goes out as "B%261", where a bare & would begin
 * another one.
 */
const encode = encodeURIComponent;

export const TradeInService = {
  tradeInAssistant: () => ApiClient.get<TradeInSteps>(`${service}/how_it_works`),
  getBrands: () => ApiClient.get<TradeInBrands>(`${service}/brand`),
  getModels: (brandCode: string) =>
    ApiClient.get<TradeInModels>(`${service}/model?brand_code=${encode(brandCode)}`),
  getAttributes: (modelCode: string) =>
    ApiClient.get<TradeInAttributes>(`${service}/asset_attributes?model_code=${encode(modelCode)}`),
  // Without the defaults, encodeURIComponent would write a missing code as the text "undefined".
  getAssetDetails: (assetCode: string, partnerCode = "", sku = "") =>
    ApiClient.get<TradeInValuation>(
      `${service}/asset?asset_code=${encode(assetCode)}&partner_code=${encode(partnerCode)}&sku=${encode(sku)}`,
    ),
  createTradeInOrder: (body: TradeInOrderRequest) =>
    ApiClient.post<NewTradeInOrder>(`${service}/order`, body),
  getTradeInOrderStatus: (orderNumber: string) =>
    ApiClient.get<TradeInOrderStatus>(`${service}/order/reference?tradein_order_nr=${encode(orderNumber)}`),
  getTradeInOrder: (orderNumber: string) =>
    ApiClient.get<TradeInOrder>(`${service}/order?tradein_order_nr=${encode(orderNumber)}`),
};
