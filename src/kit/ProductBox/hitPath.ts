import type { CatalogHit } from "./CatalogHit";

/** Where a hit's product is. Some hits name the product alone, and not its configuration. */
export const hitPath = ({ url, sku, sku_config }: CatalogHit): string =>
  `/${url || "product"}/${sku_config || sku}/p`;
