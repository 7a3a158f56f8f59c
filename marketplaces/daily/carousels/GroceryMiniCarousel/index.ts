export { GroceryMiniCarousel } from "./GroceryMiniCarousel";
export type { MiniCarousel, MiniItem } from "./MiniCarousel";
