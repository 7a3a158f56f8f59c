export { FoodFarAwayTooltip } from "./FoodFarAwayTooltip";
