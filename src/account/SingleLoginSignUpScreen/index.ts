export {
  SingleLoginSignUpScreen as default,
  type SingleLoginSignUpScreenProps,
} from "./SingleLoginSignUpScreen";
