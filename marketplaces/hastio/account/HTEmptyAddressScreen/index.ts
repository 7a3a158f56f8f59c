export { HTEmptyAddressScreen as default } from "./HTEmptyAddressScreen";
