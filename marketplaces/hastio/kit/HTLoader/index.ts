export { HTLoader } from "./HTLoader";
