export {
  InstantCancelledItemsScreen as default,
  type InstantCancelledItemsScreenProps,
} from "./InstantCancelledItemsScreen";
