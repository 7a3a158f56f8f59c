/*
 * Adds an element to the end of the page and renders the panel into it as a React root of its own.
 */
import { createRoot } from "react-dom/client";
import type { Device } from "./device";
import { Panel } from "./Panel";

/** Puts the panel beside the phone. */
export function showPanel(device: Device): void {
  const place = document.createElement("aside");
  place.id = "panel";
  place.ariaLabel = "Device panel";
  // Direction and language are set here, so the panel doesn't inherit those of the page.
  place.dir = "ltr";
  place.lang = "en";
  document.body.append(place);
  createRoot(place).render(<Panel device={device} />);
}
