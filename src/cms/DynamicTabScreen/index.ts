export {
  DynamicTabScreen,
  DynamicTabScreen as default,
  type DynamicTabScreenProps,
} from "./DynamicTabScreen";
