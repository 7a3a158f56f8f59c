export { DailyItemsCarousel } from "./DailyItemsCarousel";
