import type { HTProductData } from "../catalog/HTProductData";

const inWords = (...words: unknown[]) => words.filter(Boolean).join(" ");

/** "500 g" */
export const sizeOf = ({ size, sizeUnit, sizeUnitCode }: HTProductData): string =>
  inWords(size, sizeUnit || sizeUnitCode);

/** The same on a line of a basket or an order, where the unit's code goes first. */
export const lineSizeOf = ({ size, sizeUnit, sizeUnitCode }: HTProductData): string =>
  inWords(size, sizeUnitCode || sizeUnit);
