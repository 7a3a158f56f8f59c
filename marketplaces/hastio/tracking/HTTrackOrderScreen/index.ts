export { HTTrackOrderScreen as default, type HTTrackOrderScreenProps } from "./HTTrackOrderScreen";
