export {
  InstantCustomizationScreen as default,
  type InstantCustomizationScreenProps,
} from "./InstantCustomizationScreen";
