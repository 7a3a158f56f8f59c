export {
  ReturnsStatusInfoScreen as default,
  type ReturnsStatusInfoScreenProps,
} from "./ReturnsStatusInfoScreen";
