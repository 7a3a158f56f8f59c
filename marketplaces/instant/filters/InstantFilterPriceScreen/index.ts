export {
  InstantFilterPriceScreen as default,
  type InstantFilterPriceScreenProps,
} from "./InstantFilterPriceScreen";
