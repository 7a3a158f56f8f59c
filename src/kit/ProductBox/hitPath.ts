import type { CatalogHit } from "./CatalogHit";

/** Where a hit's product is. Some hits name the product alone, and not its configuration. */
export const hitPath = ({ url = "product", sku, sku_config = sku }: CatalogHit): string =>
  `/${url}/${sku_config}/p`;
