import "./phone.css";

/** The frame that the app lives in; the whole page where no frame is drawn. */
export const phone = (): HTMLElement => document.getElementById("phone") ?? document.body;

type Attributes = Record<string, string | boolean | EventListener | undefined>;

export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Attributes = {},
  ...children: (Node | string | undefined)[]
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag);
  for (const [name, value] of Object.entries(attributes)) {
    if (typeof value === "function") made.addEventListener(name, value);
    else if (value !== undefined && value !== false) made.setAttribute(name, value === true ? "" : value);
  }
  made.append(...children.filter((child) => child !== undefined));
  return made;
}

const open: { back: () => void }[] = [];

/** The hardware back button goes to the uppermost system dialog before the app hears of it. */
export function backToDialog(): boolean {
  const uppermost = open.at(-1);
  uppermost?.back();
  return uppermost !== undefined;
}

/**
 * Puts a dialog of the phone's system above the app. Until it is closed the app below can't be reached.
 * `back` runs on the back button and on a press beside the dialog.
 */
export function showDialog(box: HTMLElement, { back }: { back: () => void }): { close(): void } {
  const before = document.activeElement;
  const frame = phone();
  const beneath = [...frame.children].filter(
    (other): other is HTMLElement =>
      other instanceof HTMLElement && !other.inert && other.tagName !== "SCRIPT",
  );
  // The second press of a double one was meant for what has opened the dialog.
  const pressedBeside = (event: Event) =>
    event.target === layer && (event as MouseEvent).detail < 2 && back();
  const layer = element("div", { class: "phone-dialog-layer", click: pressedBeside }, box);
  for (const other of beneath) other.inert = true;
  frame.append(layer);
  const entry = { back };
  open.push(entry);
  const first = box.querySelector<HTMLElement>("[data-first]") ?? box;
  first.focus({ preventScroll: true });

  return {
    close() {
      if (!open.includes(entry)) return;
      open.splice(open.indexOf(entry), 1);
      for (const other of beneath) other.inert = false;
      layer.remove();
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    },
  };
}
