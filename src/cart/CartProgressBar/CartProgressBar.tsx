import type { CartProgress } from "../CartData";

export interface CartProgressBarProps {
  progress: CartProgress;
}

/** How near the cart is to free delivery, in the server's words. */
export function CartProgressBar(_props: CartProgressBarProps): null {
  return null;
}
