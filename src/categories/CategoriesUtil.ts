import { present } from "../utils/present";
import { presentTexts } from "../utils/presentTexts";
import { storedValue } from "../utils/storedValue";
import type { CategoryBlock, CategoryLink } from "./CategoryMenuData";

/** An entry of the category tree that listings are filtered by. */
export interface CategoryNode {
  code?: string;
  name?: string;
  id_category?: string | number;
  /** How many products are in it, where a listing tells. */
  count?: number;
  children?: readonly CategoryNode[] | null;
}

export type CategoriesMap = Readonly<Record<string, CategoryLink>>;

const recentCategories = storedValue<readonly string[]>("@ZarnAppStore:recentCategories", presentTexts);
const MOST = 9;

const linksIn = (entry: CategoryBlock): [url: string, entry: CategoryLink][] => {
  if (entry.items) return present(entry.items).flatMap(linksIn);
  return entry.url ? [[entry.url, entry]] : [];
};

/** The links of the category menu, those that the customer followed last, and searches in category trees. */
export class CategoriesUtil {
  /** Every link of the menu by its address. */
  static getCategoriesMap(items?: readonly (CategoryBlock | null)[] | null): CategoriesMap {
    return Object.fromEntries(present(items).flatMap(linksIn));
  }

  /** The menu may have lost some of the addresses. */
  static getCategoriesFromUrls(urls: readonly string[], map: CategoriesMap): CategoryLink[] {
    return urls.flatMap((url) => (Object.hasOwn(map, url) ? (map[url] ?? []) : []));
  }

  /** Rejects where the stored list can't be read. */
  static getRecentCategories(): Promise<readonly string[]> {
    return recentCategories.read();
  }

  /** Puts a visited category in front, and drops those that the menu no longer has. */
  static setRecentCategories(
    current: readonly string[],
    pressedUrl: string,
    onChange: (recentCategories: readonly string[]) => void,
    map: CategoriesMap,
  ): void {
    const url = pressedUrl.trim();
    const others = current.filter((other) => other !== url && Object.hasOwn(map, other));
    const list = [url, ...others].slice(0, MOST);
    void recentCategories.write(list);
    onChange(list);
  }

  static clearRecentCategories(): void {
    void recentCategories.clear();
  }

  static getSelectedCategory(entry: CategoryNode, code: string | undefined): CategoryNode | false {
    if (entry.code === code) return entry;
    for (const child of present(entry.children)) {
      const found = CategoriesUtil.getSelectedCategory(child, code);
      if (found) return found;
    }
    return false;
  }

  /** The branches below the entry on the way to the code; null when it isn't there. */
  static getSelectedCategoryPath(
    entry: CategoryNode,
    code: string | undefined,
    path: readonly CategoryNode[] = [],
  ): readonly CategoryNode[] | null {
    if (entry.code === code) return path;
    for (const child of present(entry.children)) {
      const found = CategoriesUtil.getSelectedCategoryPath(
        child,
        code,
        present(child.children).length > 0 ? [...path, child] : path,
      );
      if (found) return found;
    }
    return null;
  }
}
