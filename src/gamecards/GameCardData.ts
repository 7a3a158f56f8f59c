/** What the store for game cards sells, and says of itself. */
export interface GameCardsCatalog {
  brands?: readonly GameCardBrand[];
  banners?: readonly GameCardBanner[];
  viewAllBrandsImageUrl?: string;
  /** The most cards that one order may hold, of any brand. */
  maxBrandQuantity?: number;
  tncPdfUrl?: string;
  vatMessage?: string;
}

export interface GameCardBanner {
  imageUrl?: string;
  /** A path within the app. */
  targetUrl?: string;
}

export interface GameCardBrand {
  brandCode: string;
  name?: string;
  imageUrl?: string;
  logoUrl?: string;
  displayOrder?: number;
  /** From the start of its header to the end. */
  colors?: readonly string[];
  stores?: readonly GameCardStore[];
  /** Without a limit, or with 0, only the store's own holds. */
  brandMeta?: { maxAllowedQuantity?: number };
}

/** A brand sells other cards in each country. */
export interface GameCardStore {
  storeCode: string;
  name?: string;
  imageUrl?: string;
  priceRange?: PriceRange;
  cards?: readonly GameCard[];
  howToRedeem?: string;
  tnc?: string;
  description?: string;
}

/** Some servers write amounts as texts, such as "1,250.50". */
export type Amount = number | string;

export interface PriceRange {
  min?: Amount;
  max?: Amount;
}

export interface GameCard {
  cardCode: string;
  name?: string;
  imageUrl?: string;
  price?: Amount;
  vatAmount?: Amount;
  vatPercentage?: Amount;
}

export interface GameCardPurchaseResult {
  /** Of the payment that the order waits for. */
  clientSecret?: string;
  orderNr?: string;
}

export type GameCardOrderStatus = "SUCCESS" | "PAYMENT_PENDING" | "PURCHASE_PENDING" | "FAILED";

/** A card that was bought. Whatever is empty isn't shown. */
export interface GameCardVoucher {
  /** What the customer redeems. */
  serialCode?: string;
  serialNumber?: string;
  tnc?: string;
  /** The code is put behind it. */
  redeemNowUrl?: string;
}
