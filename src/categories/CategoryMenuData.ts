export interface CategoryLink {
  name?: string;
  image?: string;
  url?: string;
  /** "bold" stands out. */
  style?: string;
}

/** One typed block of a main category; a submenu holds grid blocks, a grid links. */
export interface CategoryBlock extends CategoryLink {
  type?: string;
  items?: readonly (CategoryBlock | null)[] | null;
}

export interface MainCategory {
  name?: string;
  code?: string;
  style?: string;
  items?: readonly (CategoryBlock | null)[] | null;
}

/** The menu of the categories tab. */
export interface CategoryMenuData {
  items?: readonly (MainCategory | null)[] | null;
}
