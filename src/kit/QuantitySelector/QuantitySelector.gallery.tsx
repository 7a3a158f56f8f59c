/*
 * Gallery examples of the quantity selector, kept open, with and without a least quantity.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { QuantitySelector } from "./QuantitySelector";

/**
 * Holds the chosen quantity so that a selection shows at once, as the selector is given its
 * quantity from outside. first counts only on mount; later changes to it are ignored.
 */
function Chosen({ first, from }: { first: number; from?: number }) {
  const [quantity, setQuantity] = useState(first);
  return (
    <QuantitySelector
      quantity={quantity}
      quantityMin={from}
      quantityMax={12}
      isCollapsed={false}
      onSelectQuantity={setQuantity}
    />
  );
}

export default {
  title: "QuantitySelector",
  states: [
    { name: "From one", render: () => <Chosen first={9} /> },
    { name: "From the least that can be ordered", render: () => <Chosen first={3} from={3} /> },
  ],
} satisfies Story;
