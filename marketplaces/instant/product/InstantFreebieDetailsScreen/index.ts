export {
  InstantFreebieDetailsScreen as default,
  type InstantFreebieDetailsScreenProps,
} from "./InstantFreebieDetailsScreen";
