import { useRecord } from "../../../src/api/useRecord";
import type { ParentContext } from "../../../src/kit/ProductBox";
import { GroceryCatalogService } from "./GroceryCatalogService";
import type { GroceryOffer, GroceryProductDetailData } from "./GroceryProductDetailData";

/** A product as its opener knows it: at least its number. */
export interface OpenedProduct {
  sku?: string;
  pskuCode?: string;
  idPartner?: string;
  expiryLevel?: GroceryOffer["expiry_level"];
  /** What its tile said, until the server says it better. */
  name?: string;
  brand?: string;
  parentContext?: ParentContext;
}

export function useProductDetails({ sku, pskuCode, idPartner, expiryLevel }: OpenedProduct) {
  const offer = { sku, psku_code: pskuCode, id_partner: idPartner, expiry_level: expiryLevel };
  return useRecord<GroceryProductDetailData>(
    () => GroceryCatalogService.getProductDetails(offer),
    JSON.stringify(offer),
  );
}
