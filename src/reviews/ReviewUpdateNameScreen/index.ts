export {
  ReviewUpdateNameScreen as default,
  type ReviewUpdateNameScreenProps,
} from "./ReviewUpdateNameScreen";
