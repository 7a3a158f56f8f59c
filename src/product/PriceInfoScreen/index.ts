export { PriceInfoScreen, PriceInfoScreen as default, type PriceInfoScreenProps } from "./PriceInfoScreen";
