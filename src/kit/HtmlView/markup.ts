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
export function useMarkup(markup: string): readonly MarkupNode[] {
  const { parse } = useSyncExternalStore(parser.subscribe, parser.getState);
  return useMemo(
    () => (parse ? read(parse(markup).children) : [markup.replace(/<[^>]*>/g, "")]),
    [parse, markup],
  );
}

/** Web pages, mail, phone numbers, and the app's own screens. */
const link = /^(?:https?:\/\/[^\s/]|mailto:|tel:|zarn:\/\/|\/(?![/\\]))/i;
const picture = /^https?:\/\/[^\s/]/i;

const addressOf = (allowed: RegExp, address = "") =>
  allowed.test(address.trim()) ? address.trim() : undefined;

export const linkAddress = (address?: string) => addressOf(link, address);
export const pictureAddress = (address?: string) => addressOf(picture, address);
