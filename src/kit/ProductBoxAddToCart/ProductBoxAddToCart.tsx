import { type ReactNode, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { appStore } from "../../store/appStore";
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

function Stepper(props: ProductBoxAddToCartProps & { offerCode: string }) {
  const { offerCode, quantityMin, navigator, themeColor, onATCDone } = props;
  const dispatch = useAppDispatch();
  const inCart = useAppSelector(({ cart }) => {
    const line = cart.itemsMap[offerCode];
    return line?.quantityTotal ?? line?.quantity ?? 0;
  });
  const most = useAppSelector(({ cart }) => cart.itemsMap[offerCode]?.quantityMax ?? 0);

  const [count, setCount] = useState(inCart);
  const [lastInCart, setLastInCart] = useState(inCart);
  if (inCart !== lastInCart) {
    setLastInCart(inCart);
    setCount(inCart);
  }
  const [isOpen, setIsOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const requesting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isMounted = useRef(true);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      clearTimeout(closing.current);
    };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the line changed on another screen
  useEffect(() => {
    if (!navigator.screenIsCurrentlyVisible()) setIsOpen(false);
  }, [inCart, navigator]);

  const closeSoon = () => {
    clearTimeout(closing.current);
    closing.current = setTimeout(() => setIsOpen(false), CLOSE_AFTER);
  };

  /** On the next turn, so that quick presses become one request. */
  const request = (wanted: number) => {
    clearTimeout(requesting.current);
    requesting.current = setTimeout(() => {
      const wasLoaded = appStore.getState()?.cart.screenState === ScreenState.SUCCESS;
      const finish = (isDone?: true) => {
        if (isDone && wasLoaded) onATCDone?.();
        if (!isMounted.current) return;
        setIsLoading(false);
        if (isDone) setCount(wanted);
        else if (wanted === 0) setCount(inCart);
        if (isDone && wanted === 0) setIsOpen(false);
        else closeSoon();
      };
      setIsLoading(true);
      dispatch(cartChange(props, wanted, inCart, finish));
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
        <View style={styles.guard} onStartShouldSetResponder={() => true} />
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
        <Image source={icons.addToCartPLPIcon()} style={[styles.icon, tint]} />
      </Button>
    </HapticsView>
  );
}
