export {
  InstantFilterGenericScreen as default,
  type InstantFilterGenericScreenProps,
} from "./InstantFilterGenericScreen";
