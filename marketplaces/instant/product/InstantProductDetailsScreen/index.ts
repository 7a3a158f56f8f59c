export {
  InstantProductDetailsScreen as default,
  type InstantProductDetailsScreenProps,
} from "./InstantProductDetailsScreen";
