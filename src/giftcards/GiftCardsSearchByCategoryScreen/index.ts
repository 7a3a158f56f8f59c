export {
  GiftCardsSearchByCategoryScreen as default,
  type GiftCardsSearchByCategoryScreenProps,
} from "./GiftCardsSearchByCategoryScreen";
