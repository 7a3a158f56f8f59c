import { useState } from "react";
import { getItemUniqueIdentifier } from "../../../src/basket/getItemUniqueIdentifier";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { GroceryOrderItem } from "../checkout/GroceryCheckoutData";

export interface SelectedItem extends GroceryOrderItem {
  selected: boolean;
  /** Of how many units the order should lose it, or a complaint is about: 0 unless it is selected. */
  qtyCancelled: number;
}

export const identifierOf = ({ pskuCode, expiryLevel, freebieText }: GroceryOrderItem): string =>
  getItemUniqueIdentifier(pskuCode, expiryLevel, freebieText);

/**
 * Items of an order to tick, and how many of each. Those with the same identifier act as one; what may only be
 * complained about comes without its code, and is known by its place.
 */
export function useSelectedItems(items: readonly (GroceryOrderItem | null)[] | null | undefined) {
  const [selectedItems, setSelectedItems] = useState<readonly SelectedItem[]>(() =>
    withoutNulls(present(items)).map((item, index) => ({
      ...item,
      pskuCode: item.pskuCode || String(index),
      qty: item.qty ?? 1,
      selected: false,
      qtyCancelled: 0,
    })),
  );
  const change = (identifier: string, edit: (item: SelectedItem) => Partial<SelectedItem>) =>
    setSelectedItems((all) =>
      all.map((item) => (identifierOf(item) === identifier ? { ...item, ...edit(item) } : item)),
    );
  return {
    selectedItems,
    onSelectionTriggered: (identifier: string) =>
      change(identifier, ({ selected }) => ({ selected: !selected, qtyCancelled: selected ? 0 : 1 })),
    changeQuantityHandler: (identifier: string, isIncrease: boolean) =>
      change(identifier, ({ selected, qty, qtyCancelled }) =>
        selected ? { qtyCancelled: Math.max(1, Math.min(qty, qtyCancelled + (isIncrease ? 1 : -1))) } : {},
      ),
  };
}
