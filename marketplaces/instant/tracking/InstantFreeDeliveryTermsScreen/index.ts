export {
  InstantFreeDeliveryTermsScreen as default,
  type InstantFreeDeliveryTermsScreenProps,
} from "./InstantFreeDeliveryTermsScreen";
