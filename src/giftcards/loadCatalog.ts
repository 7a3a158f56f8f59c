/*
 * Fetches a catalog and puts its amounts into one shape, so that users of it needn't deal with
 * nulls or with amounts written as text.
 */
import { isRecord } from "../utils/isRecord";
import { present } from "../utils/present";
import { toAmount } from "../utils/toAmount";
import { withoutNulls } from "../utils/withoutNulls";
import type { GiftCardCatalog } from "./GiftCardData";
import { GiftCardsService } from "./GiftCardsService";

/** The whole catalog, or the part of it that has a category's designs. */
export async function loadCatalog(categoryCode?: string): Promise<{ data: GiftCardCatalog }> {
  const { data } = await GiftCardsService.getCatalog(categoryCode);
  // Without this check, an answer of another kind would pass for an empty catalog.
  if (!isRecord(data)) throw new Error("The answer holds no catalog");
  const catalog = withoutNulls<GiftCardCatalog>(data);
  const { data: presets, min, max } = catalog.amounts ?? {};
  // The inner call drops empty presets, the outer one those that toAmount makes nothing of.
  const amounts = { data: present(present(presets).map(toAmount)), min: toAmount(min), max: toAmount(max) };
  return { data: { ...catalog, amounts } };
}
