/*
 * Turns markup into nested React Native texts. useMarkup yields a tree of strings and elements;
 * draw walks one set of siblings, offers each element to renderNode first and falls back to
 * drawElement, which calls draw again for the children. A style comes from the caller's stylesheet
 * before the usual ones, and an element with neither a style nor a link adds no Text of its own.
 */
import { createElement, Fragment, type ReactNode } from "react";
import { type StyleProp, Text, type TextProps, type TextStyle, View, type ViewProps } from "react-native";
import { wholeLetters } from "../Text/wholeLetters";
import { linkAddress, type MarkupElement, type MarkupNode, useMarkup } from "./markup";

type DefaultRenderer = (nodes: readonly MarkupNode[], parent?: MarkupElement) => ReactNode;

export interface HtmlRendererProps extends ViewProps {
  value: string;
  stylesheet?: Readonly<Record<string, StyleProp<TextStyle>>>;
  /** After paragraphs and other blocks. */
  addLineBreaks?: boolean;
  onLinkPress?: (address: string) => void;
  /** Draws an element its own way, or leaves it to the renderer by returning nothing. */
  renderNode?: (
    node: MarkupElement,
    index: number,
    siblings: readonly MarkupNode[],
    parent: MarkupElement | undefined,
    defaultRenderer: DefaultRenderer,
  ) => ReactNode | undefined;
  nodeComponentProps?: TextProps;
  rootComponentProps?: ViewProps;
}

const blocks = new Set([
  "address",
  "article",
  "blockquote",
  "dd",
  "div",
  "dl",
  "dt",
  "h1",
  "h2",
  "h3",
  "h4",
  "h5",
  "h6",
  "li",
  "ol",
  "p",
  "section",
  "table",
  "tr",
  "ul",
]);

const bold: TextStyle = { fontWeight: "bold" };
const struck: TextStyle = { textDecorationLine: "line-through" };
const underlined: TextStyle = { textDecorationLine: "underline" };

/** What the usual tags look like. Only these, and those that the caller styles, look like anything. */
const usual: Readonly<Record<string, TextStyle>> = {
  strong: bold,
  h1: bold,
  h2: bold,
  h3: bold,
  h4: bold,
  h5: bold,
  h6: bold,
  th: bold,
  i: { fontStyle: "italic" },
  u: underlined,
  ins: underlined,
  s: struck,
  del: struck,
  strike: struck,
};

/**
 * A br or img counts as content although it has no children; any other element without children is
 * blank, since every holds for an empty list.
 */
const isBlank = (node: MarkupNode): boolean =>
  typeof node === "string"
    ? !node.trim()
    : node.name !== "br" && node.name !== "img" && node.children.every(isBlank);

const isBlock = (node: MarkupNode | undefined) => typeof node === "object" && blocks.has(node.name);

/**
 * Only the li siblings are counted, so text between them does not shift the numbers: the second li
 * of an ol gets "2. ". The item must be the very object held in parent.children, as indexOf
 * compares by identity.
 */
function bulletOf(item: MarkupElement, parent?: MarkupElement): string {
  if (item.name !== "li") return "";
  if (parent?.name !== "ol") return "• ";
  const items = parent.children.filter((node) => typeof node === "object" && node.name === "li");
  return `${items.indexOf(item) + 1}. `;
}

/** Draws mark-up from the server as text. Whatever is no text, picture or safe link is left out. */
export function HtmlRenderer(props: HtmlRendererProps) {
  const { value, stylesheet = {}, addLineBreaks, onLinkPress, renderNode } = props;
  const { nodeComponentProps, rootComponentProps, style: rootStyle, testID } = props;
  const nodes = useMarkup(value);
  // The lines are those of the whole text.
  const { numberOfLines, ellipsizeMode, ...partProps } = nodeComponentProps ?? {};

  const drawElement = (node: MarkupElement, parent?: MarkupElement): ReactNode => {
    if (node.name === "br") return "\n";
    // The caller's entry replaces the usual style instead of merging with it, so a style for h1
    // must say bold again to stay bold.
    const style = Object.hasOwn(stylesheet, node.name) ? stylesheet[node.name] : usual[node.name];
    // Without onLinkPress, or when linkAddress refuses the href, the element keeps its style but
    // cannot be pressed.
    const address = node.name === "a" && onLinkPress ? linkAddress(node.attribs.href) : undefined;
    const content = [bulletOf(node, parent), draw(node.children, node)];
    if (!style && !address) return createElement(Fragment, null, ...content);
    const open = () => address && onLinkPress?.(address);
    const press = address && {
      accessibilityRole: "link" as const,
      onPress: open,
      // Browsers let the keyboard reach a text that can be pressed, but not press it.
      onKeyDown: ({ key }: { key: string }) => key === "Enter" && open(),
    };
    return createElement(Text, { ...partProps, ...press, style }, ...content);
  };

  const draw: DefaultRenderer = (siblings, parent) => {
    // Blank blocks go before the indexes are given out, so an empty p leaves no line end, and
    // renderNode gets the index and siblings of the filtered list.
    const shown = siblings.filter((node) => !isBlock(node) || !isBlank(node));
    return shown.map((node, index) => {
      if (typeof node === "string") return node;
      // Only null or undefined falls through to drawElement; an empty string counts as drawn,
      // which lets a caller drop a node.
      const drawn = renderNode?.(node, index, shown, parent, draw) ?? drawElement(node, parent);
      // A break goes before a block only if no block precedes it, as that one has already added
      // its own: "A", p "B", p "C" gives A, B and C on three lines with no empty one between.
      const isBefore = addLineBreaks && isBlock(node) && index > 0 && !isBlock(shown[index - 1]);
      const isAfter = addLineBreaks && isBlock(node) && index < shown.length - 1;
      return (
        <Fragment key={index}>
          {isBefore && "\n"}
          {drawn}
          {isAfter && "\n"}
        </Fragment>
      );
    });
  };

  return (
    <View testID={testID} {...rootComponentProps} style={[rootComponentProps?.style, rootStyle]}>
      <Text
        {...nodeComponentProps}
        style={wholeLetters({ ...nodeComponentProps, style: stylesheet.container })}
      >
        {draw(nodes)}
      </Text>
    </View>
  );
}
