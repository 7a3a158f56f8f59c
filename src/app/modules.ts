/*
 * Merges the module tables of five folders and registers them on import. The type of the merged
 * table also tells `moreModules.ts` which modules are left for it to bring.
 */
import { modules as catalog } from "../catalog/modules";
import { modules as ads } from "../cms/ads/modules";
import { modules as banners } from "../cms/banners/modules";
import { modules as deals } from "../cms/deals/modules";
import { registerModules } from "../cms/moduleTable";
import { modules as products } from "../cms/products/modules";

/** The rows that most server-described pages are made of. */
export const firstModules = { ...catalog, ...banners, ...ads, ...products, ...deals };

registerModules(firstModules);
