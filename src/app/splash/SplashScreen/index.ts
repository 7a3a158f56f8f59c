export { SplashScreen, SplashScreen as default, type SplashScreenProps } from "./SplashScreen";
