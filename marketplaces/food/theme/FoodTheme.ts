export {
  FoodColors,
  FoodIcons,
  FoodImages,
  FoodMetrics,
  FoodStyles,
  FoodThemeManager as default,
} from "./FoodThemeManager";
