export { ClaimsFileScreen as default, type ClaimsFileScreenProps } from "./ClaimsFileScreen";
