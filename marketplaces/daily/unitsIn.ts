import { amountOf } from "../../src/utils/amountOf";
import { present } from "../../src/utils/present";
import { toAmount } from "../../src/utils/toAmount";
import type { GroceryCartData } from "./GroceryCartData";

/** How many units a cart holds, also where the server doesn't count them. */
export const unitsIn = ({ count, items }: GroceryCartData): number =>
  toAmount(count) ?? present(items).reduce((sum, { qty }) => sum + amountOf(qty), 0);
