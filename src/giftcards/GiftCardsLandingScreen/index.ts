export {
  GiftCardsLandingScreen as default,
  type GiftCardsLandingScreenProps,
} from "./GiftCardsLandingScreen";
