export { TextLinkModule, type TextLinkModuleProps } from "./TextLinkModule";
