export { HTReplacementScreen as default, type HTReplacementScreenProps } from "./HTReplacementScreen";
