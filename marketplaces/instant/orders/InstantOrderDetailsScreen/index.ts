export {
  InstantOrderDetailsScreen as default,
  type InstantOrderDetailsScreenProps,
} from "./InstantOrderDetailsScreen";
