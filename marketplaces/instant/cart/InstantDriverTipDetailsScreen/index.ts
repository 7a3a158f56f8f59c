export {
  InstantDriverTipDetailsScreen as default,
  type InstantDriverTipDetailsScreenProps,
} from "./InstantDriverTipDetailsScreen";
