export {
  type DocumentSource,
  PDFDocument,
  PDFViewerScreen as default,
  ShareButton,
} from "./PDFViewerScreen";
