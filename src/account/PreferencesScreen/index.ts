export { PreferencesScreen as default, type PreferencesScreenProps } from "./PreferencesScreen";
