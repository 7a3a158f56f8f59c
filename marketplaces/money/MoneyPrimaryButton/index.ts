export { dangerLook, outlinedLook } from "./looks";
export { MoneyPrimaryButton, type MoneyPrimaryButtonProps } from "./MoneyPrimaryButton";
