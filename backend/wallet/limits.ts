import { inShop } from "../cart/money";
import type { Call } from "../http";

/** The smallest and largest withdrawal, in hundredths. */
export const limits = ({ country }: Call) => ({ min: inShop(10, country), max: inShop(500, country) });
