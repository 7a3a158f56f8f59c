/*
 * Checks the two ends of a price as typed; the ends are compared only when the maximum has no
 * number error itself.
 */
import { Validation } from "../../kit/Validation";

export interface PriceTexts {
  min?: string;
  max?: string;
}

export function priceErrors({ min, max }: PriceTexts): PriceTexts {
  return {
    min: Validation.getNumberError(min),
    max: Validation.getNumberError(max) ?? Validation.getMinMaxError(min, max),
  };
}
