import { useMemo, useState } from "react";
import { ScrollPositionProvider } from "../../kit/ScrollPositionProvider";

/** The marketplaces above a home page make room while the customer scrolls through it. */
export function useHomeSwitcher(isExpandable: boolean) {
  const [expandedSwitcher, setExpandedSwitcher] = useState(isExpandable);
  const [isSwitcherBottomBarHidden, setSwitcherBottomBarHidden] = useState(false);
  const { onScroll } = useMemo(
    () =>
      new ScrollPositionProvider({
        onEnterTop: () => {
          setExpandedSwitcher(isExpandable);
          setSwitcherBottomBarHidden(false);
        },
        onExitTop: () => {
          setExpandedSwitcher(false);
          setSwitcherBottomBarHidden(true);
        },
        onMoveDown: () => setSwitcherBottomBarHidden(true),
        onMoveUp: () => setSwitcherBottomBarHidden(false),
      }),
    [isExpandable],
  );
  return { expandedSwitcher, isSwitcherBottomBarHidden, onScroll };
}
