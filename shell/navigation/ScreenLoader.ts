import type { HostedScreen, ScreenOptions } from "../../platform";
import { mergeOptions } from "./options";
import type { ScreenRegistry } from "./ScreenRegistry";
import { type ContainerNode, change, frontPath, type Node, pathTo, type ScreenNode, screensOf } from "./tree";

/** Milliseconds after which the customer has seen the first screen. */
const patience = 3000;

/** What is still loading for one place. What is dismissed meanwhile, or replaced, never shows. */
export type Coming = Set<Node>;

export function forget(componentId: string, coming: Coming): void {
  for (const node of coming) if (pathTo(node, componentId)) coming.delete(node);
}

interface Open {
  edit(key: number, edit: (node: Node) => Node): void;
  hasBeenShown(key: number): boolean;
}

/** Brings the components of screens: that in front at once, the covered ones when there is time. */
export class ScreenLoader {
  private readonly ready = new Set<string>();

  constructor(
    private readonly screens: ScreenRegistry,
    private readonly open: Open,
  ) {}

  /** Whether a screen of this name opens without loading anything. */
  isReady(name: string): boolean {
    return this.ready.has(name);
  }

  /** With all that its first picture needs, the components in its top bar included. */
  async load(screen: ScreenNode): Promise<ScreenNode> {
    const Component = await this.screens.load(screen.name);
    // What fails here is told where it is missing.
    await Component.prepare?.().catch(() => undefined);
    const loaded = withComponent(screen, Component);
    await this.loadBar(loaded.options);
    this.ready.add(screen.name);
    return loaded;
  }

  private async loadBar({ topBar = {} }: ScreenOptions): Promise<void> {
    const { title, leftButtons = [], rightButtons = [] } = topBar;
    const names = [title, ...leftButtons, ...rightButtons].flatMap((part) => part?.component?.name ?? []);
    await Promise.all(names.map((name) => this.screens.load(name).catch(() => undefined)));
  }

  /** Answers nothing when it is no longer wanted. */
  async loadFront(container: ContainerNode, coming: Coming): Promise<ContainerNode | undefined> {
    const { front } = frontPath(container);
    if (!front) return container;
    const loaded = await this.loadFor(container, front, coming);
    return loaded && change(container, front.key, () => loaded);
  }

  /** Answers nothing when what the screen belongs to is no longer wanted. */
  async loadFor(node: Node, screen: ScreenNode, coming: Coming): Promise<ScreenNode | undefined> {
    coming.add(node);
    try {
      await this.screens.requireAll(node);
      const loaded = await this.load(screen);
      return coming.has(node) ? loaded : undefined;
    } finally {
      coming.delete(node);
    }
  }

  /** The other tabs follow one by one, so that none of them holds up the first picture. */
  async loadCovered(container: ContainerNode): Promise<void> {
    for (const screen of screensOf(container)) {
      if (screen.Component) continue;
      try {
        const Component = await this.screens.load(screen.name);
        await new Promise((resolve) => setTimeout(resolve));
        this.open.edit(screen.key, (node) =>
          node.kind === "screen" && !node.Component ? withComponent(node, Component) : node,
        );
      } catch (error) {
        // Tried again when its tab is selected.
        reportError(error);
      }
    }
  }

  /** Once the first screen has had its time, the others get ready, so that each tab opens at once. */
  async prepareCovered(container: ContainerNode): Promise<void> {
    await new Promise((resolve) => setTimeout(resolve, patience));
    for (const { key, name, passProps } of screensOf(container)) {
      // A screen that has been shown got its options then, and may have changed them since.
      if (this.open.hasBeenShown(key)) continue;
      try {
        const { prepare, options } = await this.screens.load(name);
        await prepare?.();
        if (this.open.hasBeenShown(key)) continue;
        const own = options?.(passProps) ?? {};
        this.open.edit(key, (node) => ({ ...node, options: mergeOptions(node.options, own) }));
        await this.loadBar(own);
      } catch {
        // Tried again when its tab is selected.
      }
    }
  }
}

function withComponent(screen: ScreenNode, Component: HostedScreen): ScreenNode {
  return {
    ...screen,
    Component,
    options: mergeOptions(Component.options?.(screen.passProps), screen.options),
  };
}
