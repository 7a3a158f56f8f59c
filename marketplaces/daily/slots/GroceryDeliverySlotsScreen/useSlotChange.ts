import { useState } from "react";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { GroceryCartActions } from "../../GroceryCartActions";
import type { GroceryDeliverySlot, GroceryResolutionOption } from "../../GroceryCartData";
import type { GroceryDeliverySlotsScreenProps } from "./GroceryDeliverySlotsScreen";

interface Props extends GroceryDeliverySlotsScreenProps {
  /** The time can't be had, or is gone. */
  onFailure: () => void;
}

/** Books the cart on another time. Where that costs something the server asks first, and the answer goes back to it. */
export function useSlotChange({ navigator, onSubmit, onFailure }: Props) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const [isChanging, setChanging] = useState(false);

  const send = (newSlot: GroceryDeliverySlot, resolutionAction?: GroceryResolutionOption) => {
    setChanging(true);
    dispatch(
      GroceryCartActions.setCartDeliverySlot({
        data: { deliverySlotCode: newSlot.code, resolutionAction },
        navigator,
        newSlot,
        onResolutionContinue: (option) => send(newSlot, option),
        onResolutionCancel: () => setChanging(false),
        onDone: (isDone) => {
          setChanging(false);
          if (!isDone) return onFailure();
          onSubmit?.();
          if (isHere()) void navigator.dismissModal();
        },
      }),
    );
  };
  return { isChanging, change: (slot: GroceryDeliverySlot) => send(slot) };
}
