export { DailyAddToCart } from "./DailyAddToCart";
