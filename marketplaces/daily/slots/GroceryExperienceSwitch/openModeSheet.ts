import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { GroceryExperienceSwitchProps } from "./GroceryExperienceSwitchProps";

/** Explains the other mode, and changes to it once the customer agrees. */
export const openModeSheet = (props: GroceryExperienceSwitchProps) => {
  const { navigator, gmmSlot, manualCheckoutSlot, trackSource, onChange } = props;
  void oneAtATime(navigator).showOverlay({
    screen: "zarn.GroceryExperienceSwitchScreen",
    passProps: { gmmSlot: gmmSlot ?? undefined, manualCheckoutSlot, trackSource, onConfirm: onChange },
  });
};
