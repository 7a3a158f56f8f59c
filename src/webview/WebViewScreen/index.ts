export { WebViewScreen as default, type WebViewScreenProps } from "./WebViewScreen";
