import { useRecord } from "../../api/useRecord";
import { isRecord } from "../../utils/isRecord";
import { withoutNulls } from "../../utils/withoutNulls";
import type { GameCardBrand } from "../GameCardData";
import { GameCardsService } from "../GameCardsService";
import { loadCatalog } from "../loadCatalog";

/** A brand that the opener has, or the code of one that is to be loaded. */
export interface BrandSource {
  brandData?: GameCardBrand;
  maxCartItems?: number;
  vatMessage?: string;
  brandCode?: string;
}

interface ShownBrand {
  brand: GameCardBrand;
  /** The most cards that one order may hold; absent where nobody limits them. */
  maxQuantity?: number;
  itemVatMessage?: string;
}

/** A limit of 0 is none. */
const smaller = (one?: number, other?: number) => (one && other ? Math.min(one, other) : one || other);

async function loadBrand({ brandData, maxCartItems, vatMessage, brandCode }: BrandSource) {
  const shown = (brand: GameCardBrand, most?: number, message?: string): { data: ShownBrand } => ({
    data: {
      brand,
      maxQuantity: smaller(most, brand.brandMeta?.maxAllowedQuantity),
      itemVatMessage: message,
    },
  });
  if (brandData) return shown(brandData, maxCartItems, vatMessage);
  if (!brandCode) throw new Error("Nobody has said which brand");
  const { data } = await GameCardsService.getBrand(brandCode);
  if (!isRecord(data)) throw new Error("The answer holds no brand");
  const { data: catalog } = await loadCatalog();
  return shown(withoutNulls<GameCardBrand>(data), catalog.maxBrandQuantity, catalog.vatMessage);
}

export const useBrand = (source: BrandSource) =>
  useRecord(() => loadBrand(source), source.brandData?.brandCode ?? source.brandCode ?? "");
