import type { Ref } from "react";
import type { ScrollView as NativeScrollView, ScrollViewProps } from "react-native";
import { ScrollView as WebScrollView } from "react-native-web";
import { I18nManager } from "./I18nManager";

const scroll: (this: Element, options: ScrollToOptions) => void = Element.prototype.scroll;

/** Phones count a row's offset from its left end in both directions; browsers, right to left, from the right. */
function countFromLeft(row: HTMLElement): void {
  row.scroll = (options: ScrollToOptions | number = {}) => {
    if (typeof options === "number") return;
    const left = (options.left ?? 0) - (row.scrollWidth - row.clientWidth);
    scroll.call(row, { ...options, left });
  };
}

export function ScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<NativeScrollView> }) {
  const attach = (view: NativeScrollView | null) => {
    if (view && props.horizontal && I18nManager.isRTL) countFromLeft(view as unknown as HTMLElement);
    if (typeof ref === "function") return ref(view);
    if (ref) ref.current = view;
  };
  return <WebScrollView {...props} ref={attach} />;
}
