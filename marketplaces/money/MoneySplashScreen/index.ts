export { MoneySplashScreen } from "./MoneySplashScreen";
