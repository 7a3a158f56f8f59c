export {
  FatalErrorScreen,
  FatalErrorScreen as default,
  type FatalErrorScreenProps,
} from "./FatalErrorScreen";
