import { UIManager } from "react-native-web";

const waiting: Parameters<typeof UIManager.measure>[] = [];

/**
 * All views are measured before any of them hears its size. What one draws in answer would otherwise make the
 * browser lay out the whole page again for the next.
 */
UIManager.measure = (...request) => {
  if (waiting.push(request) > 1) return;
  setTimeout(() => {
    const measured = waiting.splice(0).flatMap(([view, hear]) => {
      const node = view as unknown as HTMLElement;
      if (!node.isConnected) return [];
      const { left, top } = node.getBoundingClientRect();
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = node;
      return () => hear(x, y, width, height, left, top);
    });
    for (const hear of measured) hear();
  }, 0);
};
