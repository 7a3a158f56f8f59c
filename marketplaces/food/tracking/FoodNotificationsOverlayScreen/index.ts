export {
  FoodNotificationsOverlayScreen as default,
  type FoodNotificationsOverlayScreenProps,
} from "./FoodNotificationsOverlayScreen";
