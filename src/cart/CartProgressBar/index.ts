export { CartProgressBar, type CartProgressBarProps } from "./CartProgressBar";
