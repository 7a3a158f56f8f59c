export { FoodBadges, type FoodBadgesProps } from "./FoodBadges";
