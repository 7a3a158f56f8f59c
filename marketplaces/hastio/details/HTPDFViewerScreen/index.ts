export { HTPDFViewerScreen as default, type HTPDFViewerScreenProps } from "./HTPDFViewerScreen";
