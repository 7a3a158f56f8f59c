import type { ScreenState } from "../store/states";
import type { CheckoutSessionData } from "./CheckoutSessionData";

/** Sends a change of the session; its answer is what the checkout shows from then on. */
export type EditSession = (
  request: () => Promise<{ data: CheckoutSessionData }>,
  /** What the screen shows meanwhile, if not its content under a loader. */
  waiting?: ScreenState,
) => void;
