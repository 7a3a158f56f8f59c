export { BackToTop } from "./BackToTop";
