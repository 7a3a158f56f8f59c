export { MoneyGuideScreen as default, type MoneyGuideScreenProps } from "./MoneyGuideScreen";
