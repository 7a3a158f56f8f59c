import type { CartItemData } from "../CartData";

export interface ZuviraProps {
  offerCode?: string;
  /** The offer's line in the cart. */
  item?: CartItemData;
  /** Text with mark-up. */
  pdpMessage?: string;
  pdpZuviraState: boolean;
  onToggleZuvira: (isSelected: boolean) => void;
  inPdp?: boolean;
}

/** Switches on the coupon that an offer can be bought with. */
export function Zuvira(_props: ZuviraProps): null {
  return null;
}
