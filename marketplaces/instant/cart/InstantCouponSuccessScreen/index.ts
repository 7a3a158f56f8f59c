export {
  InstantCouponSuccessScreen as default,
  type InstantCouponSuccessScreenProps,
} from "./InstantCouponSuccessScreen";
