const load = async () => {
  const [
    { CatalogList },
    { GroceryCatalogList },
    { InstantCatalogList },
    { ProductDetails },
    { DailyProductDetails },
  ] = await Promise.all([
    import("../../catalog/listing"),
    import("../../../marketplaces/daily/listing/GroceryCatalogList"),
    import("../../../marketplaces/instant/listing/InstantCatalogList"),
    import("../../product/ProductDetails"),
    import("../../../marketplaces/daily/first/product/DailyProductDetails"),
  ]);
  return { CatalogList, GroceryCatalogList, InstantCatalogList, ProductDetails, DailyProductDetails };
};

let contents: Awaited<ReturnType<typeof load>> | undefined;

/** Listings and products bring much code of their own. The home, which is a page of modules, does without. */
export async function loadContents(): Promise<void> {
  contents ??= await load();
}

export function getContents(): NonNullable<typeof contents> {
  if (contents) return contents;
  // So that the retry of the error view finds them.
  void loadContents().catch(() => undefined);
  throw new Error("The code of this page hasn't come");
}
