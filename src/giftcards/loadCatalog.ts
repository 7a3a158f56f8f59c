import { isRecord } from "../utils/isRecord";
import { withoutNulls } from "../utils/withoutNulls";
import type { GiftCardCatalog } from "./GiftCardData";
import { GiftCardsService } from "./GiftCardsService";

/** The whole catalog, or the part of it that has a category's designs. */
export async function loadCatalog(categoryCode?: string): Promise<{ data: GiftCardCatalog }> {
  const { data } = await GiftCardsService.getCatalog(categoryCode);
  if (!isRecord(data)) throw new Error("The answer holds no catalog");
  return { data: withoutNulls<GiftCardCatalog>(data) };
}
