export { GlobalInfo } from "./GlobalInfo";
