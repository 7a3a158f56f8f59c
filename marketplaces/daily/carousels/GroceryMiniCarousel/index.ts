export { GroceryMiniCarousel, type MiniCarousel } from "./GroceryMiniCarousel";
