export {
  InstantCustomizationsSummaryScreen as default,
  type InstantCustomizationsSummaryScreenProps,
} from "./InstantCustomizationsSummaryScreen";
