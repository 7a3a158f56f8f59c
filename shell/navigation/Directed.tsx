import type { ComponentType, ReactNode } from "react";
import { View, type ViewProps } from "react-native";

export type Direction = "ltr" | "rtl";

/** In a browser a view also says which way it reads. */
const DirectedView = View as unknown as ComponentType<ViewProps & { dir: Direction }>;

interface Props {
  direction: Direction;
  /** Takes no room of its own: what it holds is laid out as if it weren't there. */
  isBare?: boolean;
  children: ReactNode;
}

/**
 * Tells everything in it where start and end are. Drawing it again draws every view and text in it again, so it
 * belongs where nothing else changes.
 */
export function Directed({ direction, isBare, children }: Props) {
  return (
    <DirectedView dir={direction} style={isBare ? ({ display: "contents" } as object) : { flex: 1 }}>
      {children}
    </DirectedView>
  );
}
