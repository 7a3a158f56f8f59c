/*
 * Draws a component that a bar's options give by name, taking it from the host's screen registry.
 * If it isn't loaded yet, nothing is drawn; the effect loads it and sets state, and the next
 * drawing finds it in the registry.
 */
import { type ComponentType, memo, useEffect, useState } from "react";
import type { NamedComponent as Named } from "../../platform";
import { Directed, type Direction } from "./Directed";
import { type BrowserNavigation, barComponentId } from "./host";

interface Props {
  host: BrowserNavigation;
  screenId: string;
  component: Named;
  direction: Direction;
}

/** A registered component inside a bar. */
export const NamedComponent = memo(function NamedComponent({ host, screenId, component, direction }: Props) {
  // Two components of one name in the same bar need ids of their own, or both get the same
  // componentId.
  const { name, id = name, passProps } = component;
  // Serves to draw again and as a key; the component itself is always read from the registry.
  const [loaded, setLoaded] = useState<string>();
  const Content = host.screens.loaded(name) as ComponentType<{ componentId: string }> | undefined;
  useEffect(() => {
    if (host.screens.loaded(name)) return;
    let isGone = false;
    host.screens.load(name).then(
      () => !isGone && setLoaded(name),
      (error: unknown) => reportError(error),
    );
    // A load that ends after the name has changed or the bar has gone sets no state, though its
    // failure is still reported.
    return () => {
      isGone = true;
    };
  }, [host, name]);
  if (!Content) return null;
  return (
    <Directed direction={direction} isBare>
      <Content key={loaded} {...passProps} componentId={barComponentId(screenId, id)} />
    </Directed>
  );
});
