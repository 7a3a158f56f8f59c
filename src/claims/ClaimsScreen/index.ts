export { ClaimsScreen as default } from "./ClaimsScreen";
