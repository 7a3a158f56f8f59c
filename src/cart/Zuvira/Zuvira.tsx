/*
 * Draws a coupon strip that works as a switch, and decides who carries out a press. If the cart
 * line has a coupon state, the press goes to the store as a request and the page hears of it after
 * success; otherwise the page's callback gets the choice at once. Whether the switch is on is
 * derived from props on each render, and the strip itself remembers just the request under way.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import { Ticket } from "../../kit/Ticket";
import { Touchable } from "../../kit/Touchable";
import { useAppDispatch } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { useNewest } from "../../utils/useNewest";
import { CartActions } from "../CartActions";
import type { CartItemData } from "../CartData";
import { styles } from "./styles";

/**
 * Frozen because the same object is also handed out on the component below.
 */
const STATE = Object.freeze({ AVAILABLE: "available", APPLIED: "applied", ERROR: "error" });

export interface ZuviraProps {
  offerCode?: string;
  /** The offer's line in the cart. */
  item?: CartItemData;
  /** Text with mark-up. */
  pdpMessage?: string;
  /**
   * Counts only while the cart line has no coupon state.
   */
  pdpZuviraState: boolean;
  /**
   * Gets the new value, not the old one. For an offer in the cart it is called after the request
   * succeeded.
   */
  onToggleZuvira: (isSelected: boolean) => void;
  inPdp?: boolean;
}

/** Switches on the coupon that an offer can be bought with. */
export function Zuvira(props: ZuviraProps) {
  // The cart's message goes before the page's, and an empty one falls through to the next. With
  // neither, nothing is drawn.
  const message = props.item?.zuvira?.message || props.pdpMessage;
  // What is under way for one offer says nothing about the next.
  return message ? <Strip key={props.offerCode} {...props} message={message} /> : null;
}

function Strip({
  offerCode,
  item,
  pdpZuviraState,
  onToggleZuvira,
  inPdp,
  message,
}: ZuviraProps & { message: string }) {
  const dispatch = useAppDispatch();
  // Each call of `begin` starts a turn and returns a check of whether that turn is still the
  // latest.
  const begin = useNewest();
  const [isLoading, setLoading] = useState(false);
  const { state: lineState } = item?.zuvira ?? {};
  // A state from the cart overrules the page: with "available" or "error" the switch is off even
  // if `pdpZuviraState` is true.
  const isSelected = lineState ? lineState === STATE.APPLIED : pdpZuviraState;

  const toggle = () => {
    const isWanted = !isSelected;
    // Until the offer is in the cart, the page keeps the choice and adds it with it.
    if (!lineState) {
      onToggleZuvira(isWanted);
      return;
    }
    // Take the turn before dispatching, so that the callback can tell whether its answer still
    // matters.
    const isNewest = begin();
    setLoading(true);
    dispatch(
      CartActions.setCartItemZuvira({ offerCode, isSelected: isWanted }, (isDone) => {
        // A late answer leaves both the loader and the page alone, for instance when the strip has
        // given way to another offer's.
        if (!isNewest()) return;
        setLoading(false);
        // After a failure nothing has to be undone, since the switch was never moved ahead of the
        // answer.
        if (isDone) onToggleZuvira(isWanted);
      }),
    );
  };

  const { discountGreenIcon, couponValid } = ThemeManager.icons;
  // The red of an error comes last and so replaces the colour of either message style.
  const text = [inPdp ? styles.pdpMessage : styles.message, lineState === STATE.ERROR && styles.error];
  const look = (
    <>
      {inPdp ? (
        <Image source={isSelected ? couponValid() : discountGreenIcon()} style={styles.icon} />
      ) : (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{I18n.t("zuvira_badge")}</Text>
        </View>
      )}
      <HtmlView value={message} stylesheet={{ p: text }} style={styles.grow} />
      <Text style={styles.action}>{I18n.t(isSelected ? "coupon_applied" : "apply")}</Text>
      {isLoading ? <Loader size={24} style={styles.loader} /> : null}
    </>
  );
  // `isBusy` keeps a second press from sending another request while one is open. The content is
  // the same in both frames: a plain panel on the product page, a dashed ticket elsewhere.
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="switch"
      accessibilityState={{ checked: isSelected }}
      isBusy={isLoading}
      onPress={toggle}
      style={styles.touchable}
    >
      {inPdp ? (
        <View style={[styles.row, styles.panel]}>{look}</View>
      ) : (
        <Ticket notch={12} isDashed style={[styles.row, styles.ticket]}>
          {look}
        </Ticket>
      )}
    </Touchable>
  );
}

// The folder's index exports the component but not the constant, so this is how other code gets at
// the state names.
Zuvira.STATE = STATE;
