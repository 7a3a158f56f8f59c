export {
  InstantDescriptionScreen as default,
  type InstantDescriptionScreenProps,
} from "./InstantDescriptionScreen";
