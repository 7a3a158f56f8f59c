export { ActivityIndicatorScreen } from "./ActivityIndicatorScreen";
