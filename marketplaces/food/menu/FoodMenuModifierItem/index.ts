export { FoodMenuModifierItem, type FoodMenuModifierItemProps } from "./FoodMenuModifierItem";
