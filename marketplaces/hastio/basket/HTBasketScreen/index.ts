export { HTBasketScreen as default, type HTBasketScreenProps } from "./HTBasketScreen";
