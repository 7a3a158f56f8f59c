export { FoodCashback } from "./FoodCashback";
