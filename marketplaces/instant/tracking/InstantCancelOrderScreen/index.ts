export {
  InstantCancelOrderScreen as default,
  type InstantCancelOrderScreenProps,
} from "./InstantCancelOrderScreen";
