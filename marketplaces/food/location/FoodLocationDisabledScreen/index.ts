export {
  FoodLocationDisabledScreen,
  FoodLocationDisabledScreen as default,
  type FoodLocationDisabledScreenProps,
} from "./FoodLocationDisabledScreen";
