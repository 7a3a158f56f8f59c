export { ClaimsSuccessScreen as default, type ClaimsSuccessScreenProps } from "./ClaimsSuccessScreen";
