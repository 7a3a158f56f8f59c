import { Marketplace } from "../marketplace/Marketplace";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { getLinkConnections, type LinkRouter } from "./linkConnections";
import { normalizePath } from "./normalizePath";
import { decodePart, parseLink } from "./parseLink";

export interface PathLink {
  navigator: ScreenNavigator;
  /** What the brackets of the route's pattern have found. */
  found: string;
  params: Readonly<Record<string, string>>;
  /** Acts once the customer has signed in. */
  behindSignIn: (act: () => void) => void;
}

export interface PathRoute {
  path: RegExp;
  /** The tab that acts. */
  tab: number;
  open: (link: PathLink) => void;
}

/** The links of a marketplace, by their paths. The first route that matches decides. */
export function routerOf(routes: readonly PathRoute[]): LinkRouter {
  const follow: LinkRouter = (event, navigator, tabIndex, store) => {
    const { path: asked, params } = parseLink(Marketplace.normalizeDeeplinkUrl(event.link));
    const path = normalizePath(asked);
    const route = routes.find((one) => one.path.test(path));
    if (route?.tab === tabIndex) {
      const retry = () => void follow(event, navigator, tabIndex, store);
      route.open({
        navigator,
        found: decodePart(route.path.exec(path)?.[1] ?? ""),
        params,
        behindSignIn: (act) => getLinkConnections().customerStatusHandler(navigator, retry, act),
      });
    }
    return route !== undefined;
  };
  return follow;
}
