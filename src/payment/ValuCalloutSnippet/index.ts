export { ValuCalloutSnippet, type ValuCalloutSnippetProps } from "./ValuCalloutSnippet";
