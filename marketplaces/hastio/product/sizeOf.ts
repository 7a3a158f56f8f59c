import type { HTProductData } from "../catalog/HTProductData";

/** "500 g" */
export const sizeOf = ({ size, sizeUnit, sizeUnitCode }: HTProductData): string =>
  [size, sizeUnit || sizeUnitCode].filter(Boolean).join(" ");
