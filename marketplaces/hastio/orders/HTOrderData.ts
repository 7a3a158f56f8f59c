import type { HTPrices } from "../basket/HTBasketData";
import type { HTProductData } from "../catalog/HTProductData";

/** A change that the store proposes. */
export interface HTAdjustmentRequest {
  productCode: string;
  adjustmentCode: string;
  adjustmentType: string;
  adjustmentDetails?: {
    /** To choose from instead. */
    alternatives?: readonly HTProductData[];
    /** So many are there. */
    qty?: number;
  };
  /** Until then the customer may answer. */
  expiredAt?: string;
}

export interface HTAdjustmentResponse {
  isApproved: boolean;
  adjustmentCode: string;
  adjustmentType: string;
  selectedProductCode?: string;
}

export interface HTOrderData extends HTPrices {
  /** What the server knows it by. */
  orderNr: string;
  /** What the customer knows it by. */
  orderRef?: string;
  orderStatusCode?: string;
  /** The status in the customer's terms. */
  customerStatusCode?: string;
  deliveryTypeCode?: string;
  createdAt?: string;
  storeInfo?: {
    storeCode?: string;
    name?: string;
    image?: string;
    address?: string;
    operationality?: { isOperational?: boolean; operationalMsg?: string };
  };
  products?: readonly HTProductData[];
  adjustmentRequests?: readonly HTAdjustmentRequest[];
  /** Which of the customer's addresses it goes to. */
  orderAddressCode?: string;
  paymentMethodCode?: string;
  creditCardType?: string;
  creditCardMask?: string;
}

/** In ten-millionths of a degree. */
export interface HTLocation {
  lat?: number;
  lng?: number;
}

export interface HTTrackOrderData {
  status?: string;
  /** Where the rider is shows on the map, and a number can be called. */
  rider?: { name?: string; phone?: string; location?: HTLocation };
  address?: { description?: string; location?: HTLocation };
}

/** A page of the customer's orders; an empty one is the last. */
export interface HTOrderHistoryData {
  orders?: readonly HTOrderData[];
}
