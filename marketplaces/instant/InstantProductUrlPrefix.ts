/** Between the site and the SKU in every link to a product of the instant marketplace. */
export const InstantProductUrlPrefix = "/now-product/";
