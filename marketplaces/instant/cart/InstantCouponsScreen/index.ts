export { InstantCouponsScreen as default, type InstantCouponsScreenProps } from "./InstantCouponsScreen";
