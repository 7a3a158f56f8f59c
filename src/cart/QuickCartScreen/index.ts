export { QuickCartScreen as default, type QuickCartScreenProps } from "./QuickCartScreen";
