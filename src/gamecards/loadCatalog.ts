import { isRecord } from "../utils/isRecord";
import { present } from "../utils/present";
import { withoutNulls } from "../utils/withoutNulls";
import type { GameCardBrand, GameCardsCatalog } from "./GameCardData";
import { GameCardsService } from "./GameCardsService";

/** By their places; brands without one come last. */
const placeOf = ({ displayOrder }: GameCardBrand) => displayOrder ?? Number.POSITIVE_INFINITY;

/** `Infinity - Infinity` is no number: brands in the same place keep the server's order. */
const sortBrands = (brands: readonly GameCardBrand[]): GameCardBrand[] =>
  [...brands].sort((one, other) => placeOf(one) - placeOf(other) || 0);

/** As it was last loaded. Screens hand on what they had when they were opened, which may be long ago. */
export let lastCatalog: Readonly<{ brands: readonly GameCardBrand[]; loadedAt?: number }> = { brands: [] };

export async function loadCatalog(): Promise<{ data: GameCardsCatalog & { brands: GameCardBrand[] } }> {
  const { data } = await GameCardsService.getCatalog();
  if (!isRecord(data)) throw new Error("The answer holds no catalog");
  const catalog = withoutNulls<GameCardsCatalog>(data);
  const brands = sortBrands(present(catalog.brands));
  lastCatalog = { brands, loadedAt: Date.now() };
  return { data: { ...catalog, brands } };
}
