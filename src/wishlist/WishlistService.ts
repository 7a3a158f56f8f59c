import { ApiClient } from "../api/ApiClient";
import type { CmsPage } from "../cms/CmsPage";
import type { CatalogHit } from "../kit/ProductBox/CatalogHit";

/** Who may open a list: its owner alone, or whoever has the link. */
export const WishlistAccessTypes = Object.freeze({ PRIVATE: "PRIVATE", PUBLIC: "PUBLIC" });
export type WishlistAccessType = keyof typeof WishlistAccessTypes;

/** A product as lists know it. Whether a list holds it goes by `skuConfig`, whatever the offer or size. */
export interface WishlistItemRef {
  offerCode: string;
  skuConfig: string;
  sku: string;
}

export interface WishlistEntry {
  wishlistCode: string;
  wishlistName: string;
  isDefault?: boolean;
  accessLevel?: string;
  items?: readonly WishlistItemRef[] | null;
  /** The last part of the link that others open the list by. */
  sharableLink?: string;
}

/** All lists of the customer, and the page for when there is nothing on them. */
export interface WishlistData {
  wishlists?: readonly WishlistEntry[] | null;
  cms?: CmsPage | null;
}

export interface WishlistItemsPage {
  items?: readonly CatalogHit[] | null;
  totalItemsCount?: number;
  totalNumberOfPages?: number;
  bannerPage?: (CmsPage & { canonical_url?: string }) | null;
}

export interface SharedWishlistPage extends WishlistItemsPage {
  wishlistName?: string;
  wishlistCode?: string;
  username?: string;
}

export interface ItemsRequest {
  itemsList: readonly WishlistItemRef[];
  /** Left out, the server chooses the list. */
  wishlistCodes?: readonly string[];
  canonicalUrl?: string;
}

export interface MoveRequest {
  itemsList: readonly WishlistItemRef[];
  /** The lists that are to hold the items afterwards. */
  destWishlistCodes: readonly string[];
  sourceWishlistCodes: readonly string[];
}

export interface WishlistRequest {
  name: string;
  isDefault: boolean;
  accessLevel: WishlistAccessType;
}

const PAGE_SIZE = 10;

const root = "_svc/mp-wishlist-api/";
const change = (path: string, body: object) =>
  ApiClient.post<WishlistData | undefined>(`${root}wishlist/v2${path}`, body);
const pageOf = (page_number: number, page_size: number) => ({ page_number, page_size });

/** Codes come from the server or from a link: each stays one part of the address. */
export const WishlistService = {
  getUserWishlists: () => ApiClient.get<WishlistData>(`${root}wishlist/v2`),
  createWishlist: (body: WishlistRequest) => change("", body),
  addWishlistItem: (body: ItemsRequest) => change("/items/add", body),
  removeWishlistItem: (body: ItemsRequest) => change("/items/remove", body),
  moveWishlistItem: (body: MoveRequest) => change("/items/move", body),
  emptyWishlist: (wishlistCode: string) => change("/clear", { wishlistCode }),
  updateWishlist: (wishlistCode: string, body: WishlistRequest) =>
    change(`/update?wishlist_code=${encodeURIComponent(wishlistCode)}`, body),
  deleteWishlist: (wishlistCode: string) => change("/delete", { wishlistCodes: [wishlistCode] }),
  getPaginatedWishlist: (wishlist_code: string, page: number, size = PAGE_SIZE) =>
    ApiClient.get<WishlistItemsPage>(`${root}wishlist/items`, {
      params: { wishlist_code, ...pageOf(page, size) },
    }),
  getWishlistsFromShareableURL: (link: string, page: number, size = PAGE_SIZE) =>
    ApiClient.get<SharedWishlistPage>(`${root}link/${encodeURIComponent(link)}`, {
      params: pageOf(page, size),
    }),
};
