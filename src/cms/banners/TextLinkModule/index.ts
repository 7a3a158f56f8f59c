export type { TextLinks } from "./looks";
export { TextLinkModule, type TextLinkModuleProps } from "./TextLinkModule";
