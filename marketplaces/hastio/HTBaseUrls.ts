/**
 * Builds the marketplace's addresses for staging and production from two domains, so that a change
 * of domain is made in one place. Callers choose the entry for their environment. The catalog,
 * marketplace and image addresses end in a slash, while those for payments, customers and the web
 * app don't, which matters when a path is appended.
 */
const staging = "zarn-staging.example";
const production = "zarn.example";
/**
 * Starts with a slash because it is joined directly to the host.
 */
const payments = "/_svc/mp-payment-api-public";

/** Where this marketplace's own servers are, as the app is built. */
export const HTBaseUrls = {
  stgPaymentBaseUrl: `https://api-hastio.${staging}${payments}`,
  prodPaymentBaseUrl: `https://api-hastio.${production}${payments}`,
  stgCustomerBaseUrl: `https://api-hastio.${staging}`,
  prodCustomerBaseUrl: `https://api-hastio.${production}`,
  stgCTHTBaseUrl: `https://hastio-catalog.${staging}/`,
  prodCTHTBaseUrl: `https://hastio-catalog.${production}/`,
  stgMPHTBaseUrl: `https://hastio-marketplace.${staging}/`,
  prodMPHTBaseUrl: `https://hastio-marketplace.${production}/`,
  stgCTZarnHTBaseUrl: `https://hastio-catalog-app.${staging}/`,
  prodCTZarnHTBaseUrl: `https://hastio-catalog-app.${production}/`,
  stgMPZarnHTBaseUrl: `https://hastio-marketplace-app.${staging}/`,
  prodMPZarnHTBaseUrl: `https://hastio-marketplace-app.${production}/`,
  imagesBaseUrlStg: `https://cdn.${staging}/hastio_staging/`,
  imageBaseUrlPrd: `https://cdn.${production}/hastio/`,
  baseWebAppUrl: {
    production: `https://hastio.${production}`,
    staging: `https://hastio.${staging}`,
    UAT: `https://hastio-uat.${staging}`,
  },
  helpAndSupport: `https://help-hastio.${production}`,
  hastioMail: `mailto:care@hastio.${production}`,
} as const;
