export { SplashError } from "./SplashError";
