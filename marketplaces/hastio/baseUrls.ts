import config from "../../src/api/altConfig";
import { getSelectedAddressKey } from "../../src/marketplace/requestContext";
import { HTBaseUrls } from "./HTBaseUrls";

/** The environment may change while the app runs, so each request asks anew. */
const isStaging = (): boolean => config.env === "staging";

/** Stores, their shelves and the search. */
export const HTCatalogBaseUrl = {
  getUrl: () => ({
    baseURL: isStaging() ? HTBaseUrls.stgCTZarnHTBaseUrl : HTBaseUrls.prodCTZarnHTBaseUrl,
  }),
};

/** The same shelves, for what only the shop's pages ask. */
export const HTShopCTZarnBaseUrl = HTCatalogBaseUrl;

/** Baskets and orders, which belong to the address that they go to. */
export const HTMPBaseUrl = {
  getUrl: () => ({
    baseURL: isStaging() ? HTBaseUrls.stgMPZarnHTBaseUrl : HTBaseUrls.prodMPZarnHTBaseUrl,
    headers: { "X-Address-Key": getSelectedAddressKey()?.replace("-", ":") ?? "" },
  }),
};

/** Saved cards and payments. */
export const HTPaymentBaseUrl = {
  getUrl: () => ({ baseURL: isStaging() ? HTBaseUrls.stgPaymentBaseUrl : HTBaseUrls.prodPaymentBaseUrl }),
};

/** What the marketplace itself knows about its customers. */
export const HTCustomerBaseUrl = {
  getUrl: () => ({ baseURL: isStaging() ? HTBaseUrls.stgCustomerBaseUrl : HTBaseUrls.prodCustomerBaseUrl }),
};

const getImageBaseUrl = () => (isStaging() ? HTBaseUrls.imagesBaseUrlStg : HTBaseUrls.imageBaseUrlPrd);

export const useHTImageBaseUrl = () => ({ imageBaseUrl: getImageBaseUrl() });

export const getFullImageUrl = (path: string): string => `${getImageBaseUrl()}${path}`;

/** The shop on the web, whose host also stands in the links to this marketplace. */
export const getWebAppUrl = (): string =>
  isStaging() ? HTBaseUrls.baseWebAppUrl.UAT : HTBaseUrls.baseWebAppUrl.production;
