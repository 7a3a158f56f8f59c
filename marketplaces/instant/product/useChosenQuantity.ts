import { useState } from "react";
import { type Stepper, useStepper } from "../../../src/basket/useStepper";

/** How many of a product are about to go into the cart: at least one, and no more than there may be. */
export function useChosenQuantity(most: number, start = 1): { quantity: number; stepper: Stepper } {
  const [chosen, setChosen] = useState(start);
  const quantity = Math.max(1, Math.min(chosen, most));
  const stepper = useStepper({
    quantity,
    most,
    change: (wanted, onEnd) => {
      setChosen(wanted);
      onEnd();
    },
  });
  return { quantity, stepper };
}
