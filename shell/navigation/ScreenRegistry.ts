import type { HostedScreen } from "../../platform";
import { type ContainerNode, screensOf } from "./tree";

interface Registration {
  load: () => Promise<HostedScreen>;
  loading?: Promise<HostedScreen>;
  Component?: HostedScreen;
}

/** The registered screens by name; each loads when it is first needed, and again after a failure. */
export class ScreenRegistry {
  private readonly screens = new Map<string, Registration>();

  add(name: string, load: () => Promise<HostedScreen>): void {
    this.screens.set(name, { load });
  }

  loaded(name: string): HostedScreen | undefined {
    return this.screens.get(name)?.Component;
  }

  require(name: string): Registration {
    const screen = this.screens.get(name);
    if (!screen) throw new Error(`No screen is registered as "${name}"`);
    return screen;
  }

  requireAll(container: ContainerNode): void {
    for (const { name } of screensOf(container)) this.require(name);
  }

  async load(name: string): Promise<HostedScreen> {
    const screen = this.require(name);
    if (screen.Component) return screen.Component;
    screen.loading ??= screen.load().finally(() => {
      screen.loading = undefined;
    });
    screen.Component = await screen.loading;
    return screen.Component;
  }
}
