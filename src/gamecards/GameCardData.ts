export interface GameCard {
  cardCode: string;
  name?: string;
  imageUrl?: string;
  price?: number;
  vatAmount?: number;
  vatPercentage?: number;
}

/** A brand's cards for one region. */
export interface GameCardStore {
  storeCode: string;
  name?: string;
  imageUrl?: string;
  priceRange?: { min?: number; max?: number };
  howToRedeem?: string;
  tnc?: string;
  description?: string;
  cards?: readonly GameCard[];
}

export interface GameCardBrand {
  brandCode: string;
  name?: string;
  displayOrder?: number;
  imageUrl?: string;
  logoUrl?: string;
  /** Of the brand's header. */
  colors?: readonly string[];
  brandMeta?: { maxAllowedQuantity?: number };
  stores?: readonly GameCardStore[];
}

export interface GameCardCatalog {
  brands?: readonly GameCardBrand[];
  banners?: readonly { imageUrl?: string; targetUrl?: string }[];
  viewAllBrandsImageUrl?: string;
  /** The most of one card in an order. */
  maxBrandQuantity?: number;
  /** A PDF. */
  tncPdfUrl?: string;
  vatMessage?: string;
}

export interface GameCardPurchase {
  clientSecret?: string;
  orderNr?: string;
}

export interface GameCardPastOrder {
  orderNr: string;
  status?: string;
}
