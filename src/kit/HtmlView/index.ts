export { escapeHtml } from "./escapeHtml";
export { HtmlView, type HtmlViewProps } from "./HtmlView";
