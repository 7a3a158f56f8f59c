export { FoodHeaderTitle, type FoodHeaderTitleProps } from "./FoodHeaderTitle";
