export {
  IntermediatePDPScreen,
  IntermediatePDPScreen as default,
  type IntermediatePDPScreenProps,
} from "./IntermediatePDPScreen";
