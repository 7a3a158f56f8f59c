export { type DefaultPreference, PreferenceDefault, type PreferenceDefaultProps } from "./PreferenceDefault";
