export { Logo, Logo as default } from "./Logo";
