export {
  CollapsibleSection,
  type CollapsibleSectionProps,
  type StaticNavigation,
} from "./CollapsibleSection";
