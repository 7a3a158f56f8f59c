export {
  CancellationReasonsScreen as default,
  type CancellationReasonsScreenProps,
} from "./CancellationReasonsScreen";
