export interface GrocerySubCategory {
  code: string;
  name?: string;
  isSelected?: boolean;
}

/** A way to narrow a listing by one press. */
export interface GroceryNavPill {
  /** The filter that it belongs to. */
  code: string;
  name: string;
  /** The value that it adds to the filter. */
  data: string;
  isSelected?: boolean;
}

/** Where a grocery listing stands among the shelves, and how it can be narrowed. */
export interface CategoryNavigationStructure {
  mainCategory?: { code?: string; name?: string } | null;
  subCategories?: readonly GrocerySubCategory[] | null;
  /** In rows. */
  navPills?: readonly (readonly GroceryNavPill[])[] | null;
}
