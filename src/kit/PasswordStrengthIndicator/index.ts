export { getPasswordScore } from "./getPasswordScore";
export { PasswordStrengthIndicator } from "./PasswordStrengthIndicator";
