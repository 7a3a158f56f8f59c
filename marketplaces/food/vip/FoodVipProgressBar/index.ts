export { FoodVipProgressBar } from "./FoodVipProgressBar";
