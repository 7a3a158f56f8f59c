export { QuickCart, type QuickCartProps } from "./QuickCart";
