/*
 * Gathers the catalog requests of the marketplace and gives each the type of its answer. Details
 * and popups are posted with a body, the presearch is a plain get, and the pages addressed by a
 * path or a widget code go through CatalogService. Nothing is stored or reshaped here: each method
 * returns what the client gives it, so callers deal with failures and with absent fields.
 */
import { ApiClient } from "../../../src/api/ApiClient";
import { CatalogService } from "../../../src/catalog/CatalogService";
import type { CmsSection, TrackingRecord } from "../../../src/cms/CmsPage";
import type { InstantFreebieDetails } from "./InstantFreebieDetails";
import type { InstantHit } from "./InstantHit";
import type { InstantProductDetails } from "./InstantProductDetails";

export interface BestsellerTile {
  title?: string;
  skus?: readonly InstantHit[];
  linkUrl?: string;
  gapt?: TrackingRecord & { name?: string; position?: string };
}

/** A product that was just added, and where. */
export interface PostATCCMSRequest {
  sku: string;
  quantity: number;
  canonicalUrl?: string;
}

/**
 * Shared by the presearch, the floating button and the popup after adding. The results may be
 * absent, so callers can't count on a list.
 */
interface Sections {
  results?: readonly CmsSection[];
}

/** What explains an offer or a bundle. Texts have mark-up. */
export interface InstantOfferDetails {
  title?: string;
  subtitle?: string;
  icon?: string;
  points?: readonly string[];
  products?: readonly InstantHit[];
}

export type InstantBundleProduct = InstantHit & { qty?: number };

/**
 * The products of an offer are left out and declared anew below, so that each can carry how many
 * of it the bundle holds.
 */
export interface InstantBundleDetails extends Omit<InstantOfferDetails, "products"> {
  bundleCode?: string;
  price?: number;
  /** Of the products one by one. */
  strikedPrice?: number;
  products?: readonly InstantBundleProduct[];
}

/**
 * The type argument is only a promise to the compiler: nothing here checks that the answer has
 * that shape.
 */
const post = <Answer>(path: string, body: object) => ApiClient.post<Answer>(path, body);

export const InstantCatalogService = {
  getProductDetails: (product: { sku: string; discountCode?: string }) =>
    post<InstantProductDetails>("/_svc/catalog/pdp", product),
  /** What the search shows before anything is typed. */
  getPresearchCMS: () => ApiClient.get<Sections>("/_svc/catalog/presearch"),
  getDiscountDetails: (offer: { discountCode: string }) =>
    post<InstantOfferDetails>("_svc/instant/discount/details", offer),
  getBundleDetails: (bundle: { bundleCode: string }) =>
    post<InstantBundleDetails>("_svc/instant/bundle/details", bundle),
  getFreebieDetails: (freebie: { freebieCode: string }) =>
    post<InstantFreebieDetails>("_svc/instant/freebie/details", freebie),
  /** The path begins with a slash, as that of the carousel does. */
  getFloatingCatalogButtonData: (path: string) => CatalogService.getCMSPage<Sections>(`/_svc/catalog${path}`),
  getPostATCCMS: (added: PostATCCMSRequest) => post<Sections>("_svc/catalog/post-atc-cms", added),
  // The path is simply appended, so "/shelf" asks for "/_svc/catalog/shelf".
  getPostATCCMSCarouselProducts: (productUrl: string) =>
    CatalogService.getCMSPage<{ hits?: readonly InstantHit[] }>(`/_svc/catalog${productUrl}`),
  getBestsellerWidgetTiles: (widgetCode: string) =>
    CatalogService.getCMSPage<{ tiles?: readonly BestsellerTile[] }>(
      `/_svc/catalog/bestseller/${widgetCode}`,
    ),
};
