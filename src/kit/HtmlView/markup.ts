import type { parseDocument } from "htmlparser2";
import { useMemo, useSyncExternalStore } from "react";
import { ScreenModel } from "../../store/ScreenModel";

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

const parser = new ScreenModel<{ parse?: typeof parseDocument }>({});

export const provideParser = (parse: typeof parseDocument): void => parser.set({ parse });

/** The first home does without the parser, which is much code: until it has come, a text shows without its marks. */
const nodesOf = (markup: string, { parse } = parser.getState()): readonly MarkupNode[] =>
  parse ? read(parse(markup).children) : [markup.replace(/<[^>]*>/g, "")];

export function useMarkup(markup: string): readonly MarkupNode[] {
  const state = useSyncExternalStore(parser.subscribe, parser.getState);
  return useMemo(() => nodesOf(markup, state), [state, markup]);
}

const lines = new Set(["br", "div", "li", "p"]);

const wordsOf = (node: MarkupNode): string =>
  typeof node === "string" ? node : node.children.map(wordsOf).join("") + (lines.has(node.name) ? "\n" : "");

/** For the phone's own dialogs, which show no marks. A text from the server may be a number. */
export const plainText = (markup: string): string =>
  nodesOf(String(markup))
    .map(wordsOf)
    .join("")
    .replace(/\s*\n\s*/g, "\n")
    .trim();

/** Web pages, also those that the shop marks for its web view, mail, phone numbers, and the app's own screens. */
const link =
  /^(?:(?:webview(?:WithSession|Deeplink)?:)?https?:\/\/[^\s/]|mailto:|tel:|zarn:\/\/|\/(?![/\\]))/i;
/** A path that only lacks its slash. */
const barePath = /^\w[^:/\\?#]*(?:[/?#]|$)/;
const picture = /^https?:\/\/[^\s/]/i;

const addressOf = (allowed: RegExp, address = "") =>
  allowed.test(address.trim()) ? address.trim() : undefined;

export const linkAddress = (address = "") =>
  addressOf(link, barePath.test(address.trim()) ? `/${address.trim()}` : address);
export const pictureAddress = (address?: string) => addressOf(picture, address);
