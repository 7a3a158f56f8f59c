export { CollapsibleSection, type CollapsibleSectionProps, type LinkSection } from "./CollapsibleSection";
