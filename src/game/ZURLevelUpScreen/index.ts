export { ZURLevelUpScreen as default, type ZURLevelUpScreenProps } from "./ZURLevelUpScreen";
