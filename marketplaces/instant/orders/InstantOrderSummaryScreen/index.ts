export {
  InstantOrderSummaryScreen as default,
  type InstantOrderSummaryScreenProps,
} from "./InstantOrderSummaryScreen";
