export {
  GiftCardsCategoryScreen as default,
  type GiftCardsCategoryScreenProps,
} from "./GiftCardsCategoryScreen";
