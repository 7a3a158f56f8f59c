export { ReturnsScreen as default, type ReturnsScreenProps } from "./ReturnsScreen";
