import { type ReactNode, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { I18n } from "../../i18n/I18n";
import { useAppSelector } from "../../store/AppHooks";
import type { AppState } from "../../store/AppState";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { Button } from "../Button";
import { HapticsView } from "../HapticsView";
import { Image } from "../Image";
import { Loader } from "../Loader";
import { Text } from "../Text";
import { cartChange } from "./cartChange";
import type { ProductBoxAddToCartProps } from "./ProductBoxAddToCartProps";
import { countOffset, styles } from "./styles";

const CLOSE_AFTER = 1200;

/** The cart in the corner of a tile: one press adds, the next opens plus and minus for a moment. */
export function ProductBoxAddToCart(props: ProductBoxAddToCartProps) {
  return props.offerCode ? <Stepper {...props} offerCode={props.offerCode} /> : null;
}

const quantityIn = ({ cart }: AppState, offerCode: string): number => {
  const line = cart.itemsMap[offerCode];
  return line?.quantityTotal ?? line?.quantity ?? 0;
};

function Stepper(props: ProductBoxAddToCartProps & { offerCode: string }) {
  const { offerCode, quantityMin, navigator, themeColor, onATCDone } = props;
  const store = useStore<AppState>();
  /** What the cart says, and never what was merely asked for. */
  const count = useAppSelector((state) => quantityIn(state, offerCode));
  const most = useAppSelector(({ cart }) => cart.itemsMap[offerCode]?.quantityMax ?? 0);
  const [isOpen, setIsOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const requesting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(closing.current), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the line changed on another screen
  useEffect(() => {
    if (!navigator.screenIsCurrentlyVisible()) setIsOpen(false);
  }, [count, navigator]);

  const closeSoon = () => {
    clearTimeout(closing.current);
    closing.current = setTimeout(() => setIsOpen(false), CLOSE_AFTER);
  };

  /** On the next turn, so that quick presses become one request. */
  const request = (wanted: number) => {
    clearTimeout(requesting.current);
    requesting.current = setTimeout(() => {
      const wasLoaded = store.getState().cart.screenState === ScreenState.SUCCESS;
      const finish = (isDone?: true) => {
        const now = quantityIn(store.getState(), offerCode);
        // A question of the shop's counts as done as well, and changes nothing.
        if (isDone && wasLoaded && now !== count) onATCDone?.();
        setIsLoading(false);
        if (now === 0 && wanted === 0) setIsOpen(false);
        else closeSoon();
      };
      setIsLoading(true);
      store.dispatch(cartChange(props, wanted, count, finish));
    });
  };

  const open = () => {
    clearTimeout(closing.current);
    setIsOpen(true);
  };

  const add = () => {
    if (isLoading || (isOpen && count > 0 && count === most)) return;
    open();
    request(count === 0 ? quantityMin || 1 : count + 1);
  };

  const take = () => {
    if (isLoading || count === 0) return;
    open();
    request(count === quantityMin ? 0 : count - 1);
  };

  const { icons, colors } = ThemeManager;
  const tint = themeColor ? { tintColor: themeColor } : null;
  const isRemoval = count === 1 || count === quantityMin;
  const isFull = count === most;

  const side = (label: string, onPress: () => void, isDisabled: boolean, icon: ReactNode) => (
    <Button
      accessibilityLabel={label}
      onPress={onPress}
      disabled={isDisabled}
      style={[styles.side, isDisabled && styles.disabled]}
    >
      {icon}
    </Button>
  );

  if (isOpen) {
    return (
      <HapticsView style={styles.place}>
        <View style={styles.reach} onStartShouldSetResponder={() => true} />
        <View style={[styles.open, props.detailViewStyle]}>
          {side(
            I18n.t(isRemoval ? "cart_quantity_remove" : "quantity_less"),
            take,
            isLoading || count < 1,
            <Image
              source={isRemoval ? icons.trash() : icons.minus()}
              style={[styles.icon, styles.white, tint]}
            />,
          )}
          {isLoading ? (
            <Loader size={13} color={themeColor ?? colors.whiteColor()} />
          ) : (
            <Text style={[styles.count, themeColor ? { color: themeColor } : null]}>{count}</Text>
          )}
          {side(
            I18n.t("quantity_more"),
            add,
            isLoading || isFull,
            <Image
              source={isFull && count > 0 ? icons.quantityTickerDisabled() : icons.plus()}
              style={[isFull ? styles.smallIcon : styles.icon, styles.white, tint]}
            />,
          )}
        </View>
      </HapticsView>
    );
  }

  if (count > 0) {
    return (
      <View style={styles.place}>
        <Button
          accessibilityLabel={I18n.t("cart_quantity_open", { count })}
          onPress={() => {
            open();
            closeSoon();
          }}
          disabled={isLoading}
          style={[styles.closed, styles.filled, props.closedNonZeroQuatityStyle]}
          childrenStyle={styles.inside}
        >
          <View style={styles.reach} />
          <Image source={icons.cartWithItemsPLPIcon()} style={[styles.cart, styles.white, tint]} />
          <Text style={[styles.badge, countOffset(count), themeColor ? { color: themeColor } : null]}>
            {count}
          </Text>
        </Button>
      </View>
    );
  }

  return (
    <HapticsView style={styles.place}>
      <Button
        accessibilityLabel={I18n.t("add_to_cart")}
        onPress={add}
        isLoading={isLoading}
        renderLoader={() => <Loader size={16} color={themeColor ?? colors.accentColor()} />}
        style={[styles.closed, props.closedZeroQuantityStyle]}
      >
        <View style={styles.reach} />
        <Image source={icons.addToCartPLPIcon()} style={[styles.icon, tint]} />
      </Button>
    </HapticsView>
  );
}
