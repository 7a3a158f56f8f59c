export { HomeScreen as default, type HomeScreenProps } from "./HomeScreen";
