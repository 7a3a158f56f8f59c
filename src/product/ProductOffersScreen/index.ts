export {
  ProductOffersScreen,
  ProductOffersScreen as default,
  type ProductOffersScreenProps,
} from "./ProductOffersScreen";
