export {
  InstantCallDriverScreen as default,
  type InstantCallDriverScreenProps,
} from "./InstantCallDriverScreen";
