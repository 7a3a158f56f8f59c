export { type CustomTab, Tabs, type TabsHandle, type TabsProps } from "./Tabs";
