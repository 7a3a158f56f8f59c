export { ClaimsSubmitScreen as default, type ClaimsSubmitScreenProps } from "./ClaimsSubmitScreen";
