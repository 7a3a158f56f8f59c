/*
 * Maps each row type to the component that draws it and passes the row's inputs on unchanged.
 */
import type { Modules } from "../../../src/cms/moduleTable";
import { GroceryMiniCarousel } from "./GroceryMiniCarousel";
import { ProductCarouselDailyModule } from "./ProductCarouselDailyModule";

export const modules = {
  groceryMiniCarousel: (inputs) => <GroceryMiniCarousel {...inputs} />,
  productCarouselDaily: (inputs) => <ProductCarouselDailyModule {...inputs} />,
} satisfies Modules;
