export { ExperienceSwitcher, type ExperienceSwitcherProps } from "./ExperienceSwitcher";
