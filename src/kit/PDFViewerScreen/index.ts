export { PDFViewerScreen as default } from "./PDFViewerScreen";
