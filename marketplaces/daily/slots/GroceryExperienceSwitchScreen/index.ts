export {
  GroceryExperienceSwitchScreen as default,
  type GroceryExperienceSwitchScreenProps,
} from "./GroceryExperienceSwitchScreen";
