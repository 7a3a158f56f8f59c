export { MoneyPrimaryButton, type MoneyPrimaryButtonProps } from "./MoneyPrimaryButton";
