export {
  ReturnableItemPolicyScreen as default,
  type ReturnableItemPolicyScreenProps,
} from "./ReturnableItemPolicyScreen";
