/** One way to have a dish, which is itself an item of the menu. */
export interface FoodMenuOptionData {
  itemCode: string;
  /** For each, on top of the dish's own. */
  price?: number;
  /** How many are chosen to begin with. */
  defaultValue?: number;
}

/** A choice that a dish comes with. */
export interface FoodMenuModifierData {
  modifierCode: string;
  name?: string;
  modifierDesc?: string;
  /** 0 where nothing has to be chosen. */
  minTotalOptions?: number;
  /** Above 1 several options can be chosen. */
  maxTotalOptions?: number;
  /** Above 1 an option can be chosen several times. */
  maxSingleOption?: number;
  options?: readonly FoodMenuOptionData[];
}

export type FoodMenuModifiersMap = Readonly<Record<string, FoodMenuModifierData | undefined>>;
