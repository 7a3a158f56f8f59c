export { TradeInGrades } from "./TradeInGrades";
