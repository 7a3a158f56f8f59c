export {
  InstantReturnItemDetailsScreen as default,
  type InstantReturnItemDetailsScreenProps,
} from "./InstantReturnItemDetailsScreen";
