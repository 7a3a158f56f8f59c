export { deepLinkHandler } from "../links/deepLinkHandler";
export { ButtonsSet } from "./ButtonsSet";
export { headerHandler } from "./headerHandler";
export { navigationWrapper } from "./navigationWrapper";
export { registerScreens } from "./registerScreens";
