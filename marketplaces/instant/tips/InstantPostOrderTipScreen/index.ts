export {
  InstantPostOrderTipScreen as default,
  type InstantPostOrderTipScreenProps,
} from "./InstantPostOrderTipScreen";
