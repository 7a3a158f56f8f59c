import type { ComponentLayout, HostedScreen, Layout, ScreenOptions, TransitionOptions } from "../../platform";
import { mergeOptions, splitTabChoice } from "./options";

/** What is open, as plain records: every change makes new ones along its path and keeps the others. */
export interface ScreenNode {
  kind: "screen";
  /** Of this very instance; ids may come again. */
  key: number;
  id: string;
  name: string;
  passProps: Record<string, unknown>;
  /** Missing until its module has loaded. */
  Component?: HostedScreen;
  options: ScreenOptions;
}

export interface StackNode {
  kind: "stack";
  key: number;
  id: string;
  options: ScreenOptions;
  children: readonly ScreenNode[];
  /** The change under way, with the screen that it takes off. */
  transition?: { id: number; kind: "push" | "pop"; leaving?: ScreenNode; wish?: TransitionOptions };
}

export interface TabsNode {
  kind: "tabs";
  key: number;
  id: string;
  options: ScreenOptions;
  children: readonly ContainerNode[];
  selected: number;
}

export type ContainerNode = StackNode | TabsNode;
export type Node = ScreenNode | ContainerNode;

let lastKey = 0;
export const newKey = () => ++lastKey;

export function screenNode({ name, id, passProps, options }: ComponentLayout): ScreenNode {
  const key = newKey();
  return {
    kind: "screen",
    key,
    id: id ?? `screen-${key}`,
    name,
    passProps: { ...passProps },
    options: options ?? {},
  };
}

/** A single screen gets a stack of its own, so that others can be pushed on it. */
export function containerNode(layout: Layout): ContainerNode {
  const key = newKey();
  if ("component" in layout) {
    return {
      kind: "stack",
      key,
      id: `stack-${key}`,
      options: {},
      children: [screenNode(layout.component)],
    };
  }
  if ("stack" in layout) {
    const { id = `stack-${key}`, options = {}, children } = layout.stack;
    return { kind: "stack", key, id, options, children: children.map(onlyScreen) };
  }
  const { id = `tabs-${key}`, children } = layout.bottomTabs;
  const [options, selected = 0] = splitTabChoice(layout.bottomTabs.options ?? {});
  return {
    kind: "tabs",
    key,
    id,
    options,
    children: children.map(containerNode),
    selected: selected in children ? selected : 0,
  };
}

export function onlyScreen(layout: Layout): ScreenNode {
  if ("component" in layout) return screenNode(layout.component);
  throw new Error("A stack holds screens only");
}

export function screensOf(node: Node): readonly ScreenNode[] {
  if (node.kind === "screen") return [node];
  return node.children.flatMap((child) => screensOf(child));
}

/** From the node itself down to the one with this id; nothing when it is not there. */
export function pathTo(node: Node, id: string): readonly Node[] | undefined {
  if (node.id === id) return [node];
  if (node.kind === "screen") return undefined;
  for (const child of node.children) {
    const rest = pathTo(child, id);
    if (rest) return [node, ...rest];
  }
  return undefined;
}

/** The containers that lead to the screen in front, and that screen. */
export function frontPath(node: ContainerNode): { containers: readonly ContainerNode[]; front?: ScreenNode } {
  if (node.kind === "stack") return { containers: [node], front: node.children.at(-1) };
  const child = node.children[node.selected];
  if (!child) return { containers: [node] };
  const rest = frontPath(child);
  return { ...rest, containers: [node, ...rest.containers] };
}

/** The same tree with one node changed; the very same one when nothing changed. */
export function change<N extends Node>(tree: N, key: number, edit: (node: Node) => Node): N {
  if (tree.key === key) return edit(tree) as N;
  if (tree.kind === "screen") return tree;
  const children = tree.children.map((child: Node) => change(child, key, edit));
  return children.every((child, index) => child === tree.children[index])
    ? tree
    : ({ ...tree, children } as N);
}

/** What a node inherits: the bars of an outer tab set say nothing about those of an inner one. */
export function inherit(options: ScreenOptions, node: Node, defaults: ScreenOptions): ScreenOptions {
  const base = node.kind === "tabs" ? { ...options, bottomTabs: defaults.bottomTabs } : options;
  return mergeOptions(base, node.options);
}
