/*
 * Turns a brand's stores into the flat, searched and sorted list of cards that a store screen can
 * show. The two functions that take only a brand give the starting filters, with all its stores
 * active and its whole price range. getFlatListData then narrows the stores and cards with
 * getFilteredCards, joins each card with its store and brand, searches by name and sorts last.
 * Nothing here changes the brand it is given: filtering and sorting work on copies.
 */
import { appStore } from "../../store/appStore";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import type { Amount, GameCard, GameCardBrand, GameCardStore } from "../GameCardData";

/** A region that the customer may want cards from. */
export interface GameCardStoreFilter {
  /**
   * Holds the storeCode; getFilteredCards matches stores by it, not by name.
   */
  id: string;
  name?: string;
  imageUrl?: string;
  isActive: boolean;
  /**
   * As the store states it, so either end may be absent. It doesn't take part in getFilteredCards.
   */
  priceRange: { min?: Amount; max?: Amount };
}

/** Both ends count. */
export interface SelectedPrice {
  min: number;
  max: number;
}

/** A card with all that its store and brand say of it. */
export interface GameCardListItem {
  cardId: string;
  cardName?: string;
  cardImageUrl?: string;
  cardPrice?: Amount;
  cardVatAmount?: Amount;
  cardVatPercentage?: Amount;
  storeName?: string;
  storeImageUrl?: string;
  howToRedeem?: string;
  tnc?: string;
  description?: string;
  brandName?: string;
}

export const initializeSelectedStoresFilter = ({ stores }: GameCardBrand): GameCardStoreFilter[] =>
  present(stores).map(({ storeCode, name, imageUrl, priceRange }) => ({
    id: storeCode,
    name,
    imageUrl,
    isActive: true,
    priceRange: { min: priceRange?.min, max: priceRange?.max },
  }));

/** From the cheapest card to the dearest. */
export function fullPriceRange({ stores }: GameCardBrand): SelectedPrice {
  // Both the range that a store states and the prices of its cards count, so a card outside the
  // stated range still widens the result.
  const prices = present(
    present(stores)
      .flatMap(({ priceRange, cards }) => [
        priceRange?.min,
        priceRange?.max,
        ...present(cards).map(({ price }) => price),
      ])
      .map(toAmount),
  );
  // Without this check Math.min and Math.max of nothing would give Infinity and -Infinity.
  return prices.length > 0 ? { min: Math.min(...prices), max: Math.max(...prices) } : { min: 0, max: 0 };
}

/** The stores that are selected, each with its cards of the right price. One without a price stays. */
export function getFilteredCards(
  stores: GameCardBrand["stores"],
  selectedStores: readonly GameCardStoreFilter[],
  { min, max }: SelectedPrice,
): GameCardStore[] {
  const wanted = new Set(selectedStores.filter(({ isActive }) => isActive).map(({ id }) => id));
  const isRight = (card: GameCard) => {
    const price = toAmount(card.price);
    return price === undefined || (price >= min && price <= max);
  };
  // A store whose cards all fall outside the range stays here with an empty list; the flatMap in
  // getFlatListData makes it vanish.
  return present(stores)
    .filter(({ storeCode }) => wanted.has(storeCode))
    .map((store) => ({ ...store, cards: present(store.cards).filter(isRight) }));
}

const itemOf = (brand: GameCardBrand, store: GameCardStore, card: GameCard): GameCardListItem => ({
  cardId: card.cardCode,
  cardName: card.name,
  cardImageUrl: card.imageUrl,
  cardPrice: card.price,
  cardVatAmount: card.vatAmount,
  cardVatPercentage: card.vatPercentage,
  storeName: store.name,
  storeImageUrl: store.imageUrl,
  howToRedeem: store.howToRedeem,
  tnc: store.tnc,
  description: store.description,
  brandName: brand.name,
});

/** Most customers have accounts of the United States, or of their own country. */
const getNativeCountryName = (): string =>
  appStore.getState()?.settings.country.name?.toLowerCase() || "canada";

function prioritizeUSAAndCanadaFirst(items: readonly GameCardListItem[]): GameCardListItem[] {
  const own = getNativeCountryName();
  // Lower comes first: 0 for a store name with "usa" in it, 1 for one with the customer's country,
  // 2 for the rest.
  const priorityOf = ({ storeName = "" }: GameCardListItem) => {
    const name = storeName.toLowerCase();
    if (name.includes("usa")) return 0;
    return name.includes(own) ? 1 : 2;
  };
  return [...items].sort((one, other) => priorityOf(one) - priorityOf(other));
}

/**
 * Infinity puts cards without a price last. Two of them subtract to NaN, which the "|| 0" of the
 * sort below turns into a tie.
 */
const rankOf = ({ cardPrice }: GameCardListItem) => toAmount(cardPrice) ?? Number.POSITIVE_INFINITY;

/** The cheapest first. Among cards of one price the store counts. */
export const getSortedAndGroupedByPriceFlatListData = (
  items: readonly GameCardListItem[],
): GameCardListItem[] =>
  prioritizeUSAAndCanadaFirst(items).sort((one, other) => rankOf(one) - rankOf(other) || 0);

/**
 * The sort by price keeps ties in the order that the sort by store gave. With 10 in another store,
 * 10 in a USA store and 5 in a third, the list is 5, the USA 10, the other 10.
 */
export function getFlatListData(
  brand: GameCardBrand,
  selectedStores: readonly GameCardStoreFilter[],
  selectedPrice: SelectedPrice,
  search: string,
): GameCardListItem[] {
  // A search of blanks trims to nothing, which every name contains, so no card is dropped, not
  // even one without a name.
  const wanted = search.trim().toLowerCase();
  const items = getFilteredCards(brand.stores, selectedStores, selectedPrice)
    .flatMap((store) => present(store.cards).map((card) => itemOf(brand, store, card)))
    .filter(({ cardName = "" }) => cardName.toLowerCase().includes(wanted));
  return getSortedAndGroupedByPriceFlatListData(items);
}
