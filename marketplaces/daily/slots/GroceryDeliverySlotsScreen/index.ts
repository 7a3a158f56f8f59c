export {
  GroceryDeliverySlotsScreen as default,
  type GroceryDeliverySlotsScreenProps,
} from "./GroceryDeliverySlotsScreen";
