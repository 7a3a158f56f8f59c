export { TabbyCalloutSnippet, type TabbyCalloutSnippetProps } from "./TabbyCalloutSnippet";
