export { FoodFlashDealBar, type FoodFlashDealBarProps } from "./FoodFlashDealBar";
