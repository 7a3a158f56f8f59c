import type { ComponentType } from "react";
import type { CheckoutPartProps } from "../useCheckoutState";
import { RiderTip } from "./RiderTip";

/** The page from top to bottom. A part with nothing to show draws nothing. */
export const parts: readonly ComponentType<CheckoutPartProps>[] = [RiderTip];
