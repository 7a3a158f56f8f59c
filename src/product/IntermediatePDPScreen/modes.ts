import type { CatalogHit } from "../../kit/ProductBox/CatalogHit";
import { ProductFlag } from "../../kit/ProductFlag";

export interface ModeRow {
  mode: "instant" | "dartex" | "express";
  /** On a map, as the one way that stands out. */
  hasMap: boolean;
}

const has = ({ instant, dartex, express }: CatalogHit) => ({
  instant: Boolean(instant?.sku),
  dartex: Boolean(dartex?.sku_config),
  express: Boolean(express?.sku_config),
});

/** The other ways in which a product can come, the quickest first. */
export function modesOf(hit: CatalogHit): ModeRow[] {
  const { flags } = hit;
  const there = has(hit);
  const rows: ModeRow[] = [];
  if (there.instant) {
    const hasRival = ProductFlag.isDartex(flags) ? there.express : there.dartex;
    rows.push({ mode: "instant", hasMap: !hasRival });
  }
  if (ProductFlag.isFbz(flags) || ProductFlag.isMarketplace(flags)) {
    if (there.dartex) rows.push({ mode: "dartex", hasMap: !hit.instant });
  } else if (there.express) rows.push({ mode: "express", hasMap: false });
  return rows;
}

/** When each way would bring it, for reports. */
export function estimatesOf(hit: CatalogHit): Record<string, string> {
  const { flags, estimated_delivery_date: own = "", instant, dartex, express } = hit;
  const there = has(hit);
  const isFbz = ProductFlag.isFbz(flags);
  const isDartex = ProductFlag.isDartex(flags);
  return {
    ...((there.express || isFbz) && { zarn: express?.estimation_text || (isFbz ? own : "") }),
    ...(there.instant && { quickos: instant?.estimation_text ?? "" }),
    ...((there.dartex || isDartex) && { dartex: dartex?.estimation_text || (isDartex ? own : "") }),
  };
}
