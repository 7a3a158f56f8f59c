export { type DocumentSource, PDFViewerScreen as default } from "./PDFViewerScreen";
