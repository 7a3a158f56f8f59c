export {
  FoodAnnouncementScreen,
  FoodAnnouncementScreen as default,
  type FoodAnnouncementScreenProps,
} from "./FoodAnnouncementScreen";
