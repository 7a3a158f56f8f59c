export { CustomTabsModule, type CustomTabsRow } from "./CustomTabsModule";
export { TabsModules } from "./TabsModules";
