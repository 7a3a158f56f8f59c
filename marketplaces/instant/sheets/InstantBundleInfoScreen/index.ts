export {
  InstantBundleInfoScreen as default,
  type InstantBundleInfoScreenProps,
} from "./InstantBundleInfoScreen";
