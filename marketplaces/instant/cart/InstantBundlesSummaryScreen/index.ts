export {
  InstantBundlesSummaryScreen as default,
  type InstantBundlesSummaryScreenProps,
} from "./InstantBundlesSummaryScreen";
