export { PreferenceDefault, type PreferenceDefaultProps } from "./PreferenceDefault";
