import type { DOMAttributes, MouseEvent, Ref } from "react";

interface Props extends Pick<DOMAttributes<Element>, "onPointerDown" | "onPointerMove" | "onPointerUp"> {
  className: string;
  ref?: Ref<HTMLDivElement>;
}

function clickBelow({ clientX, clientY }: MouseEvent): void {
  const [, below] = document.elementsFromPoint(clientX, clientY);
  below?.dispatchEvent(new window.MouseEvent("click", { bubbles: true, cancelable: true, clientX, clientY }));
}

/**
 * Where a finger can take hold of a screen. Browsers leave a drag to the page only where its style says so from
 * the start; a press is for what lies below.
 */
export function PullEdge(props: Props) {
  // biome-ignore lint/a11y/noStaticElementInteractions: keyboards reach what lies below without it
  return <div role="presentation" onClick={clickBelow} {...props} />;
}
