export {
  InstantRefundInfoScreen as default,
  type InstantRefundInfoScreenProps,
} from "./InstantRefundInfoScreen";
