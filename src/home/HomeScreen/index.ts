export { HomePage } from "../HomePage";
export { HomeScreen as default, type HomeScreenProps } from "./HomeScreen";
