import type { SavedPaymentCard } from "./SavedPaymentCard";

/** The card to preselect: the one with this id, else the default, else the first. */
export function getSelectedPaymentCard(
  cards: readonly SavedPaymentCard[] | null | undefined,
  id?: string | null,
): string | undefined {
  const card =
    cards?.findLast((one) => one.id === id) ?? cards?.findLast((one) => one.isDefault === true) ?? cards?.[0];
  return card?.id;
}
