export { ModuleHeader, type ModuleHeaderExtras, type ModuleHeaderProps } from "./ModuleHeader";
