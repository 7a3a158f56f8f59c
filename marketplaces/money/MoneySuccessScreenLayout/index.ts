export { MoneySuccessScreenLayout, type MoneySuccessScreenLayoutProps } from "./MoneySuccessScreenLayout";
