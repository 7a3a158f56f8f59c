export {
  FoodRewardPopupScreen as default,
  type FoodRewardPopupScreenProps,
} from "./FoodRewardPopupScreen";
