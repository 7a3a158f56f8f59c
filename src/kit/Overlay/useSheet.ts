import { useRef } from "react";
import type { OverlayHandle } from "./Overlay";

/** A sheet that can close, and can leave for something that opens once it has left. */
export function useSheet() {
  const ref = useRef<OverlayHandle>(null);
  const next = useRef<() => void>(undefined);
  return {
    sheet: { ref, onDismiss: () => next.current?.() },
    close: () => ref.current?.close(),
    leaveFor: (open: () => void) => {
      next.current = open;
      ref.current?.close(true);
    },
  };
}
