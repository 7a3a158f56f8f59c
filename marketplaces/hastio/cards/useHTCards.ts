/*
 * Keeps the list of a signed-in customer's cards and adds new ones to it. The list joins two
 * sources, the payment service's cards and the subscriptions, and is loaded again whenever the
 * customer signs in or out. Adding a card fetches the key, encrypts, sends and then reloads the
 * list. Both ways share one loading flag and one path for failures, which keeps the error and also
 * tells the customer.
 */
import { useCallback, useEffect, useState } from "react";
import { isRefusal } from "../../../src/api/isRefusal";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";
import { CustomerState } from "../../../src/store/states";
import { present } from "../../../src/utils/present";
import { useNewest } from "../../../src/utils/useNewest";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { HTBasketService } from "../basket/HTBasketService";
import { tellFailure } from "../tellFailure";
import { type HTCardInput, HTPaymentCardUtils } from "./HTPaymentCardUtils";
import { HTPaymentService } from "./HTPaymentService";
import type { HTSavedCard } from "./HTSavedCard";

async function loadCards(): Promise<HTSavedCard[]> {
  // If either request fails, the whole load fails, so no card is listed with a guessed
  // `has_subscription`.
  const [{ data: cards }, { data: subscriptions }] = await Promise.all([
    HTPaymentService.getCardTokens(),
    HTBasketService.getSubscriptionsList(),
  ]);
  const subscribed = new Set(present(subscriptions.data).map(({ paymentToken }) => paymentToken));
  // Ids may be numbers while subscriptions name them as strings: 123 matches "123" only after
  // String().
  return present(withoutNulls(cards)).map((card) => ({
    ...card,
    has_subscription: subscribed.has(String(card.id_token)),
  }));
}

/** What was sent without an answer may have been kept all the same: a card that wasn't there before. */
async function findKept({ cardNumber }: HTCardInput, before: readonly HTSavedCard[]) {
  // "4242 4242 4242 4242" gives "4242", the part that a masked number is compared by.
  const end = cardNumber.replace(/\s/g, "").slice(-4);
  const known = new Set(before.map(({ id_token }) => id_token));
  // A lookup that fails counts as nothing found, so the caller reports the first failure instead
  // of this one.
  const cards = await loadCards().catch(() => []);
  return cards.find(({ id_token, cc_masked }) => !known.has(id_token) && cc_masked?.endsWith(end));
}

/** The signed-in customer's cards in this marketplace, and the way to add one. */
export function useHTCards(navigator?: ScreenNavigator) {
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const [cards, setCards] = useState<readonly HTSavedCard[]>([]);
  const [isLoading, setLoading] = useState(false);
  const [error, setError] = useState<unknown>();
  const begin = useNewest();

  const fail = useCallback(
    (failure: unknown) => {
      setError(failure);
      tellFailure(navigator, failure);
    },
    [navigator],
  );

  const reloadCards = useCallback(async (): Promise<void> => {
    // Taken before the sign-in check, so that signing out also outdates a load still under way;
    // otherwise its cards would appear after the list was emptied.
    const isNewest = begin();
    if (!isSignedIn) {
      setCards([]);
      return;
    }
    setLoading(true);
    try {
      const loaded = await loadCards();
      if (!isNewest()) return;
      setCards(loaded);
      setError(undefined);
    } catch (failure) {
      if (isNewest()) fail(failure);
    }
    if (isNewest()) setLoading(false);
  }, [isSignedIn, begin, fail]);

  // `void` keeps the promise from React, which accepts only a cleanup function from an effect.
  useEffect(() => void reloadCards(), [reloadCards]);

  /** Has the payment service keep a card, which becomes the default one. It ends with nothing where that fails. */
  const addNewCard = useCallback(
    async (card: HTCardInput): Promise<unknown> => {
      setLoading(true);
      try {
        const { data } = await HTPaymentService.getEncryptionDetails();
        if (!data.encryptionKey) throw new Error("There is no key to encrypt the card with");
        // `saveCard` comes before the spread, so a caller's own choice wins. `pennyDrop` is taken
        // out and not sent.
        const { pennyDrop: _, ...encrypted } = HTPaymentCardUtils.encryptPaymentCard(
          { saveCard: true, ...card },
          data.encryptionKey,
        );
        const added = await HTPaymentService.addCardToken({ ...encrypted, setDefault: true }).then(
          ({ data }) => data,
          async (failure: unknown) => {
            // A refusal is a definite answer, so the search for a kept card is only for other
            // failures, such as a lost reply.
            const kept = isRefusal(failure) ? undefined : await findKept(card, cards);
            if (!kept) throw failure;
            return kept;
          },
        );
        // This reports its own failure and doesn't throw, so a card that was added still counts as
        // added when the list can't be loaded.
        await reloadCards();
        return added;
      } catch (failure) {
        fail(failure);
        setLoading(false);
        return undefined;
      }
    },
    [cards, reloadCards, fail],
  );

  return { cards, isLoading, error, addNewCard, reloadCards };
}
