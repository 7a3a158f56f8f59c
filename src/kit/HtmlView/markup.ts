import { parseDocument } from "htmlparser2";

type ParsedNode = ReturnType<typeof parseDocument>["children"][number];

export interface MarkupElement {
  name: string;
  attribs: Readonly<Record<string, string>>;
  children: readonly MarkupNode[];
}
export type MarkupNode = string | MarkupElement;

/** What nobody was meant to read. */
const unread = new Set([
  "applet",
  "audio",
  "canvas",
  "embed",
  "frame",
  "frameset",
  "head",
  "iframe",
  "link",
  "math",
  "meta",
  "noscript",
  "object",
  "option",
  "script",
  "select",
  "style",
  "svg",
  "template",
  "textarea",
  "title",
  "video",
]);

const read = (nodes: readonly ParsedNode[]): MarkupNode[] =>
  nodes.flatMap((node): MarkupNode[] => {
    if (node.type === "text") return [node.data];
    if (node.type !== "tag" || unread.has(node.name)) return [];
    return [{ name: node.name, attribs: node.attribs, children: read(node.children) }];
  });

export const parseMarkup = (markup: string): MarkupNode[] => read(parseDocument(markup).children);

/** Web pages, mail, phone numbers, and the app's own screens. */
const link = /^(?:https?:\/\/[^\s/]|mailto:|tel:|zarn:\/\/|\/(?![/\\]))/i;
const picture = /^https?:\/\/[^\s/]/i;

const addressOf = (allowed: RegExp, address = "") =>
  allowed.test(address.trim()) ? address.trim() : undefined;

export const linkAddress = (address?: string) => addressOf(link, address);
export const pictureAddress = (address?: string) => addressOf(picture, address);
