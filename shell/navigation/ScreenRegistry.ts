import type { HostedScreen } from "../../platform";
import { type Node, screensOf } from "./tree";

interface Registration {
  load: () => Promise<HostedScreen>;
  loading?: Promise<HostedScreen>;
  Component?: HostedScreen;
}

/** The registered screens by name; each loads when it is first needed, and again after a failure. */
export class ScreenRegistry {
  private readonly screens = new Map<string, Registration>();
  /** Registers the screens that are not known from the start. */
  addOthers: (() => Promise<void>) | undefined;

  add(name: string, load: () => Promise<HostedScreen>): void {
    this.screens.set(name, { load });
  }

  loaded(name: string): HostedScreen | undefined {
    return this.screens.get(name)?.Component;
  }

  private async require(name: string): Promise<Registration> {
    if (!this.screens.has(name)) await this.addOthers?.();
    const screen = this.screens.get(name);
    if (!screen) throw new Error(`No screen is registered as "${name}"`);
    return screen;
  }

  async requireAll(node: Node): Promise<void> {
    for (const { name } of screensOf(node)) await this.require(name);
  }

  async load(name: string): Promise<HostedScreen> {
    const screen = await this.require(name);
    if (screen.Component) return screen.Component;
    screen.loading ??= screen.load().finally(() => {
      screen.loading = undefined;
    });
    screen.Component = await screen.loading;
    return screen.Component;
  }
}
