export { insets, ROOMY } from "./bars";
export { BrowserNavigation } from "./host";
export { NavigationView } from "./NavigationView";
export { StatusBar } from "./StatusBar";
