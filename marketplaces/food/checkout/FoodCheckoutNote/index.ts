export { FoodCheckoutNote } from "./FoodCheckoutNote";
