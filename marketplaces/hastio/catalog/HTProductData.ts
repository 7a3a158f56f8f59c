/** A product on a store's shelf, in a basket or in an order. */
export interface HTProductData {
  type?: string;
  productCode: string;
  /** The store on whose shelf it is, where several stores' products stand together. */
  storeCode?: string;
  name: string;
  size?: number | string;
  sizeUnit?: string;
  /** Shown where there is no `sizeUnit`. */
  sizeUnitCode?: string;
  images?: readonly string[];
  price: number;
  /** Added to `price`: a reduction is negative. */
  priceDiscount?: number;
  /** The same as `price` without a discount. */
  discountedPrice?: number;
  /** How many the basket or the order holds. */
  qty?: number;
  /** The most that one basket may hold. */
  maxQty?: number;
  flags?: { isNew?: boolean };
  /** Of a line of an order: see HTOrderProductStatusCode. */
  statusCode?: string;
  /** What took the place of a line of an order. */
  replacedWith?: HTProductData;
}
