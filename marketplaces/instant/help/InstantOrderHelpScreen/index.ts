export {
  InstantOrderHelpScreen as default,
  type InstantOrderHelpScreenProps,
} from "./InstantOrderHelpScreen";
