import axios, { type CancelTokenSource } from "axios";
import { GroceryAnalytics } from "../../../src/analytics/GroceryAnalytics";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import type { CatalogListing, CatalogSearchQuery } from "../../../src/catalog/CatalogPageData";
import { CatalogService } from "../../../src/catalog/CatalogService";
import { present } from "../../../src/utils/present";
import type { GroceryNavPill } from "./CategoryNavigationStructure";

type PillRows = readonly (readonly GroceryNavPill[])[];

export interface FilterRequest {
  /** Whose content is narrowed. A newer request of the same listing takes the place of an older one. */
  listing: object;
  payload: CatalogSearchQuery;
  onBeforeFilterRequest: () => void;
  onFilterRequestSuccess: (answer: CatalogListing) => void;
  /** Not called where a newer request has taken over. */
  onFilterRequestFailure: () => void;
}

const selectedPills = (rows: PillRows) => rows.flat().filter(({ isSelected }) => isSelected);

const running = new WeakMap<object, CancelTokenSource>();

async function getPLPCatalogData(request: FilterRequest, source: CancelTokenSource): Promise<void> {
  const isNewest = () => running.get(request.listing) === source;
  try {
    const { data } = await CatalogService.getCatalogData(request.payload, false, source);
    if (!isNewest()) return;
    const { mainCategory, subCategories, navPills } = data.categoryNavigationStructure ?? {};
    GroceryAnalytics.trackApplyFilterPlpV2(
      mainCategory?.code,
      present(subCategories).find(({ isSelected }) => isSelected)?.code,
      selectedPills(present(navPills).map(present)).map((pill) => pill.data),
    );
    request.onFilterRequestSuccess(data);
  } catch (error) {
    if (!isNewest()) return;
    request.onFilterRequestFailure();
    showGenericError(getDefaultApiError(error));
  }
}

export const GroceryCatalogUtils = {
  /** The search for a shelf, narrowed by the pills that are on. */
  getCatalogRequestPayload(category: string | undefined, navPills: PillRows): CatalogSearchQuery {
    const f: Record<string, string[]> = category ? { category: [category] } : {};
    for (const { code, data } of selectedPills(navPills)) f[code] = [...(f[code] ?? []), data];
    return { f };
  },

  handleFilteringCatalogItems(request: FilterRequest): void {
    const { listing } = request;
    running.get(listing)?.cancel();
    const source = axios.CancelToken.source();
    running.set(listing, source);
    request.onBeforeFilterRequest();
    // Of several presses in one turn only the last is sent.
    setTimeout(() => {
      if (running.get(listing) === source) void getPLPCatalogData(request, source);
    });
  },

  /** Nobody looks at the listing any more. */
  stopFiltering(listing: object): void {
    running.get(listing)?.cancel();
    running.delete(listing);
  },
};
