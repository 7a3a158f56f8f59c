export { ValuTenuresScreen as default, type ValuTenuresScreenProps } from "./ValuTenuresScreen";
