export {
  InstantSpecialPricePopupScreen as default,
  type InstantSpecialPricePopupScreenProps,
} from "./InstantSpecialPricePopupScreen";
