export { MoneyScreenWrapper, type MoneyScreenWrapperProps } from "./MoneyScreenWrapper";
