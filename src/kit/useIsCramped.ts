import { useWindowDimensions } from "react-native";

/** Of a screen, as its letters go, that has room for a page and for bars that stay in place. */
const LEAST_HEIGHT = 400;

/** In large letters on a small phone what usually stays in place has to scroll with the page. */
export function useIsCramped(): boolean {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale < LEAST_HEIGHT;
}
