export {
  CheckoutCardsSelectScreen as default,
  type CheckoutCardsSelectScreenProps,
} from "./CheckoutCardsSelectScreen";
