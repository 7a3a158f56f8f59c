export { TamaraCalloutSnippet, type TamaraCalloutSnippetProps } from "./TamaraCalloutSnippet";
