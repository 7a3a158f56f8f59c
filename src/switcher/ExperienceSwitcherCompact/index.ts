export {
  ExperienceSwitcherCompact,
  ExperienceSwitcherCompact as default,
} from "./ExperienceSwitcherCompact";
