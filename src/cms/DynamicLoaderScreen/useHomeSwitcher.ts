import { useMemo, useState } from "react";
import { ScrollPositionProvider } from "../../kit/ScrollPositionProvider";

/** The marketplaces above a home page make room while the customer scrolls through it. */
export function useHomeSwitcher(isExpandable: boolean, screenId: number) {
  const atTop = { screenId, expandedSwitcher: isExpandable, isSwitcherBottomBarHidden: false };
  const [state, setState] = useState(atTop);
  const { onScroll } = useMemo(() => {
    const show = (change: Partial<typeof atTop>) => setState((shown) => ({ ...shown, screenId, ...change }));
    return new ScrollPositionProvider({
      onEnterTop: () => show({ expandedSwitcher: isExpandable, isSwitcherBottomBarHidden: false }),
      onExitTop: () => show({ expandedSwitcher: false, isSwitcherBottomBarHidden: true }),
      onMoveDown: () => show({ isSwitcherBottomBarHidden: true }),
      onMoveUp: () => show({ isSwitcherBottomBarHidden: false }),
    });
  }, [isExpandable, screenId]);
  // Content that is mounted afresh begins at its top, without a word from its list.
  const { expandedSwitcher, isSwitcherBottomBarHidden } = state.screenId === screenId ? state : atTop;
  return { expandedSwitcher, isSwitcherBottomBarHidden, onScroll };
}
