export { FoodOrderHelp as default, type FoodOrderHelpProps } from "./FoodOrderHelp";
