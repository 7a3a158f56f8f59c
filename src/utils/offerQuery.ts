/** The end of a product's path that chooses an offer. Without one the server chooses. */
export const offerQuery = (offerCode: string | null | undefined): string =>
  offerCode ? `?o=${offerCode}` : "";
