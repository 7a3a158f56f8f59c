export { VerifySignInScreen as default, type VerifySignInScreenProps } from "./VerifySignInScreen";
