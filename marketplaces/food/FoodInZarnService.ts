import { foodCatalog, postFood } from "./FoodApi";

export const FoodInZarnService = {
  /** Rows of restaurants for pages of the main shop. */
  widgets: (widgets: unknown) => postFood(`${foodCatalog}/page`, { widgets }),
};
