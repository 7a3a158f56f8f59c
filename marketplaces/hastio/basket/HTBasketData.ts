import type { CheckoutWarning } from "../../../src/basket/CheckoutWarning";
import type { HTProductData } from "../catalog/HTProductData";
import type { HTOrderData } from "../orders/HTOrderData";

export interface HTDiscountInfo {
  /** All discounts together. Like its parts it is zero or negative. */
  orderDiscount?: number;
  /** The part that comes from the items' prices. */
  orderDiscountInventory?: number;
  orderDiscountDelivery?: number;
}

export interface HTMembershipInfo {
  /** What the basket is worth towards free delivery. */
  orderValue?: number;
  /** From here on delivery is free. */
  applyMinOrder?: number;
  /** What is missing to get there, with any sign. */
  applyAfter?: number;
}

/** What a basket and the order that comes of it cost. Amounts are in `currencyCode`. */
export interface HTPrices {
  orderSubtotal?: number;
  orderDeliveryFee?: number;
  orderServiceFee?: number;
  orderRiderTip?: number;
  /** Credits that pay a part, negative. */
  orderWalletAmount?: number;
  orderTotal?: number;
  /** What is left to pay. */
  orderPaymentAmount?: number;
  currencyCode?: string;
  discountInfo?: HTDiscountInfo;
  /** Only members have it. */
  membershipInfo?: HTMembershipInfo;
  customerMessages?: { serviceFeeInfo?: string };
}

export interface HTCouponInfo {
  code?: string;
  successMessage?: string;
  errorMessage?: string;
}

export interface HTCheckoutWarning extends CheckoutWarning {
  /** Once the customer has read it, the store opens. */
  redirectToStore?: boolean;
  /** The basket is to be loaded again. */
  reloadStoreDetails?: boolean;
}

/** What a customer is about to order from one store. The server keeps it. */
export interface HTBasketData extends HTPrices {
  checkoutSessionCode: string;
  storeInfo?: { storeCode?: string; name?: string };
  /** None: the basket is empty. */
  products?: readonly HTProductData[];
  minOrderInfo?: {
    isMovExceeded?: boolean;
    minOrder?: number;
    orderValue?: number;
    /** What is missing, with any sign. */
    remainingToMov?: number;
  };
  riderTips?: readonly { price: number }[];
  checkoutWarningPopup?: HTCheckoutWarning;
  couponInfo?: HTCouponInfo;
  /** Which of the customer's addresses it goes to. */
  orderAddressCode?: string;
}

/** An open basket in short. */
export interface HTBasketSummary {
  storeCode?: string;
  storeName?: string;
  /** Lines; none is no open basket. */
  productCount?: number;
  orderTotal?: number;
  currencyCode?: string;
  /** These stand only in what a whole basket was made into. */
  sessionCode?: string;
  orderDiscountItem?: number;
}

export interface HTHomeActiveData {
  /** Orders on their way. */
  active?: readonly HTOrderData[];
  cart?: HTBasketSummary;
}

/** The order, or the basket whose warning says why there is none. */
export interface HTPlaceOrderData {
  order?: HTOrderData;
  session?: HTBasketData;
}
