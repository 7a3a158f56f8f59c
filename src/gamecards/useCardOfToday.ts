/*
 * Keeps a chosen card in step with the last loaded catalog. The first render takes what is already
 * there; a later visit, or a catalog of an hour or more at mounting, loads it anew.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { useLaterVisits } from "../navigation/laterVisits";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { present } from "../utils/present";
import { useNewest } from "../utils/useNewest";
import type { GameCard } from "./GameCardData";
import { lastCatalog, loadCatalog } from "./loadCatalog";

const HOUR = 3_600_000;

/**
 * lastCatalog is a live binding, so each call sees the newest one. A card that is no longer sold
 * stays as it was chosen.
 */
function asSoldNow(chosen: GameCard): GameCard {
  const stores = lastCatalog.brands.flatMap((brand) => present(brand.stores));
  const cards = stores.flatMap((store) => present(store.cards));
  return cards.find(({ cardCode }) => cardCode === chosen.cardCode) ?? chosen;
}

/** The chosen card with its price of today, also where the store was left open: the order itself names no price. */
export function useCardOfToday(navigator: ScreenNavigator, chosen: GameCard): GameCard {
  const [card, setCard] = useState(() => asSoldNow(chosen));
  const begin = useNewest();
  const loadAgain = () => {
    // Only the newest load may set the card; a failed one leaves it as it is.
    const isNewest = begin();
    loadCatalog().then(
      () => isNewest() && setCard(asSoldNow(chosen)),
      () => undefined,
    );
  };
  useLaterVisits(navigator, loadAgain);
  const loadIfOld = useEffectEvent(() => {
    if (lastCatalog.loadedAt !== undefined && Date.now() - lastCatalog.loadedAt >= HOUR) loadAgain();
  });
  useEffect(() => loadIfOld(), []);
  return card;
}
