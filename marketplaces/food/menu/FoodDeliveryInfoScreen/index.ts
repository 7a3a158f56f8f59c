export {
  FoodDeliveryInfoScreen as default,
  type FoodDeliveryInfoScreenProps,
} from "./FoodDeliveryInfoScreen";
