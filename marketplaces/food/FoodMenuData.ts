import type { FoodMenuModifierData } from "./FoodMenuModifierData";

/** With so many bought, so many more come free. */
export interface BuyXGetY {
  x?: number;
  y?: number;
}

/** A dish, or an option of one. */
export interface FoodMenuItemData {
  itemCode: string;
  name?: string;
  itemDesc?: string;
  /** A key of the picture service. */
  image?: string;
  price?: number;
  discountPrice?: number;
  /** Taken off the prices of options, too. */
  discountPercentage?: number;
  /** The codes of its choices. */
  modifiers?: readonly string[];
  /** How many levels of choices may open below the first. */
  depth?: number;
  /** Of all lines of the dish in one basket together. */
  maxQty?: number;
  /** "cake": takes a written message. */
  noteType?: string;
  /** Set by the map of the menu's items. */
  isCakeNote?: boolean;
  /** Sold out. */
  isOos?: boolean;
  isOffersExcluded?: boolean;
  bxgyDiscount?: BuyXGetY;
}

export interface FoodMenuCategoryData {
  categoryCode: string;
  name?: string;
  /** "dotd" for the deals of the day. */
  categoryType?: string;
  /** Item codes, as they are shown. */
  items?: readonly string[];
}

export interface FoodMenuData {
  menuCode?: string;
  /** Sent back as `menuVersion`. */
  version?: string | number;
  categories?: readonly FoodMenuCategoryData[];
  /** The dishes and their options. */
  items?: readonly FoodMenuItemData[];
  modifiers?: readonly FoodMenuModifierData[];
}

export type FoodMenuItemsMap = Readonly<Record<string, FoodMenuItemData | undefined>>;
