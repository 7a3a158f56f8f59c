import { present } from "../../../src/utils/present";
import type { FoodMenuItemData } from "../FoodMenuData";

/** Whether something can be chosen or written before a dish goes into the basket. */
export const isCustomisable = ({ isCakeNote, modifiers }: FoodMenuItemData): boolean =>
  Boolean(isCakeNote) || present(modifiers).length > 0;
