import { useState } from "react";
import { useLaterVisits } from "../navigation/laterVisits";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { present } from "../utils/present";
import { useNewest } from "../utils/useNewest";
import type { GameCard } from "./GameCardData";
import { loadCatalog } from "./loadCatalog";

/** The chosen card. Its price is asked for again where the screen was left open: the order itself names none. */
export function useCardOfToday(navigator: ScreenNavigator, chosen: GameCard): GameCard {
  const [card, setCard] = useState(chosen);
  const begin = useNewest();
  const loadAgain = async () => {
    const isNewest = begin();
    const { data } = await loadCatalog();
    const stores = data.brands.flatMap((brand) => present(brand.stores));
    const found = stores
      .flatMap((store) => present(store.cards))
      .find(({ cardCode }) => cardCode === chosen.cardCode);
    if (found && isNewest()) setCard(found);
  };
  useLaterVisits(navigator, () => void loadAgain().catch(() => undefined));
  return card;
}
