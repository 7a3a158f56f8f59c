/*
 * Fetches bestseller tiles by widget code, and the sections for an empty search, as GET requests
 * through the shared client.
 */
import { ApiClient } from "../../src/api/ApiClient";
import type { CmsSection, TrackingRecord } from "../../src/cms/CmsPage";
import type { InstantHit } from "./InstantHit";

/**
 * Each field can be missing, so whoever draws a tile has to allow for that.
 */
export interface BestsellerTile {
  title?: string;
  skus?: readonly InstantHit[];
  linkUrl?: string;
  gapt?: TrackingRecord & { name?: string; position?: string };
}

export const InstantCatalogService = {
  getBestsellerWidgetTiles: (widgetCode: string) =>
    ApiClient.get<{ tiles?: readonly BestsellerTile[] }>(`/_svc/catalog/bestseller/${widgetCode}`),
  /** What the search shows before anything is typed. */
  getPresearchCMS: () => ApiClient.get<{ results?: readonly CmsSection[] }>("/_svc/catalog/presearch"),
};
