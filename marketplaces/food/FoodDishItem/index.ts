export { type Dish, FoodDishItem, type FoodDishItemProps } from "./FoodDishItem";
