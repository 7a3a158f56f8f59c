export {
  InstantOrderItemSummaryScreen as default,
  type InstantOrderItemSummaryScreenProps,
} from "./InstantOrderItemSummaryScreen";
