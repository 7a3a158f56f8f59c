/*
 * Shows a card once for each name, remembered in a stored flag. The flag is read first; if it
 * isn't set, the card comes a second later, sets the flag and goes after six seconds more or at a
 * press.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { storedFlag } from "../../utils/storedFlag";
import { Touchable } from "../Touchable";

export interface TooltipProps {
  /** A customer sees each tooltip once. */
  name: string;
  onShow?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const untilThePageIsSeen = 1000;
const shown = 6000;

/** Explains something new on the page; a press closes it, and after a while it goes by itself. */
export function Tooltip({ name, onShow, style, children }: TooltipProps) {
  const [isShown, setShown] = useState(false);
  // An effect event, so that a new onShow on a later render doesn't start the waiting again.
  const show = useEffectEvent(() => {
    setShown(true);
    onShow?.();
  });

  useEffect(() => {
    const flag = storedFlag(`@ZarnAppStore:tooltip-${name}`);
    let timer: ReturnType<typeof setTimeout> | undefined;
    // The flag may be read only after the cleanup, when there was no timer yet to clear.
    let isMounted = true;
    void flag.read().then((isKnown) => {
      if (isKnown || !isMounted) return;
      timer = setTimeout(() => {
        // Set only now: whoever leaves within the first second gets the tooltip next time.
        void flag.set();
        show();
        timer = setTimeout(() => setShown(false), shown);
      }, untilThePageIsSeen);
    });
    return () => {
      isMounted = false;
      clearTimeout(timer);
    };
  }, [name]);

  if (!isShown) return null;
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityHint={I18n.t("close")}
      onPress={() => setShown(false)}
      style={[styles.card, style]}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    maxWidth: 220,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: "$charcoalGreyColor",
  },
});
