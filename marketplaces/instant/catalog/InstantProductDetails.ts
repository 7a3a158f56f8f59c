import type { CmsModuleItem } from "../../../src/cms/CmsPage";
import type { InstantFreebieDetails } from "./InstantFreebieDetails";
import type { InstantLock, InstantPrices, InstantProductLabelData } from "./InstantHit";

/** A free gift that comes with a product, or would. */
export interface InstantFreebie {
  freebieCode?: string;
  title?: string;
  subtitle?: string;
  imageKey?: string;
  isUnlocked?: boolean;
  tag?: string;
  statusText?: string;
  statusTextColor?: string;
  statusIcon?: string;
  shortApplicabilityMessage?: string;
  shortApplicabilityMessageColor?: string;
  /** What its sheet shows. */
  modal?: InstantFreebieDetails;
}

export interface InstantModifierGroup {
  modifierGroup: string;
  title?: string;
  subtitle?: string;
  /** Above 0 something has to be chosen. */
  minSelection: number;
  maxSelection: number;
  modifiers: readonly { modifierCode: string; title?: string; priceText?: string }[];
}

/** A row beneath the product. Its text has mark-up. */
export interface InstantAfterSales {
  icon?: string;
  link?: string;
  text?: string;
}

/** A product's page, as the server answers it. */
export interface InstantProductDetails extends InstantPrices {
  sku: string;
  title?: string;
  brand?: string;
  /** The path of the brand's page. */
  brandLink?: string;
  sizeInfo?: string;
  imageKeys?: readonly string[];
  label?: InstantProductLabelData;
  discountPercent?: number;
  offerPrice?: number;
  strikedPrice?: number;
  isBuyable?: boolean;
  notBuyableReason?: string;
  quantityMax?: number;
  lockedProductDetails?: InstantLock;
  /** Paying later. Icons are codes of payment methods; contents have mark-up. */
  bnpl?: {
    title?: string;
    icons?: readonly string[];
    bnplItems?: readonly { icon?: string; content?: string }[];
  };
  freebies?: readonly InstantFreebie[];
  variants?: readonly {
    variant?: string;
    options?: readonly { value?: string; sku: string; isSelected?: boolean; isOos?: boolean }[];
  }[];
  /** Their contents have mark-up with links. */
  coBrandedCards?: readonly { icon?: string; backgroundImage?: string; content?: string }[];
  returns?: InstantAfterSales;
  warranty?: InstantAfterSales;
  modules?: readonly CmsModuleItem[];
  specifications?: readonly { name: string; value: string }[];
  featureBullets?: readonly string[];
  /** With mark-up. */
  longDesc?: string;
  defaultTab?: "specifications" | "featureBullets" | "longDesc";
  whCode?: string;
  /** What a product that is sold with a choice can be chosen from. */
  modifierGroups?: readonly InstantModifierGroup[];
}
