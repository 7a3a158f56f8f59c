export {
  GrocerySizeVariantScreen as default,
  type GrocerySizeVariantScreenProps,
} from "./GrocerySizeVariantScreen";
