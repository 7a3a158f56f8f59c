export {
  InstantOfferInfoScreen as default,
  type InstantOfferInfoScreenProps,
} from "./InstantOfferInfoScreen";
