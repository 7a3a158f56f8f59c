import {
  type ReactNode,
  type Ref,
  useContext,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import {
  Animated,
  BackHandler,
  type ImageStyle,
  Keyboard,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { KeyboardAwareView } from "../KeyboardAwareView";
import { Loader } from "../Loader";
import { Touchable } from "../Touchable";
import { styles as defaultStyles, moneyStyles } from "./styles";
import { useSheetMotion } from "./useSheetMotion";

export interface OverlayHandle {
  /** True where the press was no answer but a mere "OK": it counts as the customer closing the sheet. */
  close(isDismissal?: boolean): void;
}

export interface OverlayProps {
  ref?: Ref<OverlayHandle>;
  /** That of the overlay screen, which leaves with the sheet. */
  navigator: ScreenNavigator;
  children: () => ReactNode;
  /** What a screen reader calls the sheet. Without it, it reads all the content, which may be long. */
  accessibilityLabel?: string;
  /** A card in the middle of the screen. */
  isPopup?: boolean;
  /** Off while only the content may close the sheet. */
  canBeClosed?: boolean;
  hideCloseButton?: boolean;
  /** The customer closed the sheet without an answer, and it has left. */
  onDismiss?: () => void;
  isLoading?: boolean;
  /** For a list that scrolls above a button that stays. All else scrolls here once it is higher than the room. */
  scrollsItself?: boolean;
  /** For sheets with text inputs. */
  shouldHandleKeyboard?: boolean;
  /** How far the sheet comes up; about its height. */
  animationArbitraryHeight?: number;
  animationDuration?: number;
  tension?: number;
  /** Fades in and out in its place, for `animationDuration` each. */
  isFading?: boolean;
  /** Of the sheet; a `flex` of 1 lets it take all the height that there is. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  popupContainerStyle?: StyleProp<ViewStyle>;
  emptyAreaStyle?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  closeIconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Styles that place the children of a view, not the view itself: they belong to what holds the content. */
const ARRANGES =
  /^(padding|gap|rowGap|columnGap|alignItems|alignContent|justifyContent|flexDirection|flexWrap)/;

/** What arranges the content scrolls with it; the rest is the sheet's own. */
function splitStyle(style: StyleProp<ViewStyle>): [ViewStyle, ViewStyle] {
  const members = Object.entries(StyleSheet.flatten(style));
  const part = (isInside: boolean): ViewStyle =>
    Object.fromEntries(members.filter(([name]) => ARRANGES.test(name) === isInside));
  return [part(false), part(true)];
}

/** The second tap on what opened the sheet falls beside it, and doesn't mean to close it. In milliseconds. */
const DOUBLE_TAP = 300;

/** The root of an overlay screen: a sheet that comes up from the bottom, or a pop-up. */
export function Overlay(props: OverlayProps) {
  const { ref, navigator, children, isPopup = false, canBeClosed = true, hideCloseButton = false } = props;
  const { isFading = false } = props;
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  const contentId = useId();
  const hasLeft = useRef(false);
  const [openedAt] = useState(Date.now);
  const [isLeaving, setLeaving] = useState(false);

  const close = (isDismissal = false) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    setLeaving(true);
    motion.leave(async () => {
      await navigator.dismissOverlay().catch(() => undefined);
      if (isDismissal) props.onDismiss?.();
    });
  };
  const dismiss = () => {
    if (!canBeClosed) return;
    // The keyboard goes with the sheet, not after it.
    Keyboard.dismiss();
    close(true);
  };
  const motion = useSheetMotion({ ...props, canBeSwiped: canBeClosed && !isPopup, dismiss });
  useImperativeHandle(ref, () => ({ close }));
  const goBack = useEffectEvent(dismiss);
  // Not in a passive effect: those live on in a sheet that is hidden while somebody signs in.
  useLayoutEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      // While it leaves, the press is for what it has covered.
      if (hasLeft.current) return false;
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, []);

  const box = [
    isPopup ? styles.popup : styles.sheet,
    props.contentContainerStyle,
    props.childrenContainerStyle,
    isPopup && props.popupContainerStyle,
  ];
  const [frame, arrangement] = props.scrollsItself ? [box] : splitStyle(box);
  const isOnlyWayOut = hideCloseButton && canBeClosed;
  const Frame = props.shouldHandleKeyboard ? KeyboardAwareView : View;
  const { closeOverlay, closeOverlayPopup } = ThemeManager.icons;
  return (
    <Frame
      aria-modal={!isLeaving}
      aria-label={props.accessibilityLabel}
      aria-labelledby={props.accessibilityLabel ? undefined : contentId}
      role="dialog"
      onAccessibilityEscape={dismiss}
      pointerEvents={isLeaving ? "none" : "auto"}
      style={[styles.overlay, props.style]}
    >
      <Animated.View style={[styles.emptyArea, { opacity: motion.presence }]}>
        <Pressable
          // The close button says it where there is one.
          aria-hidden={!isOnlyWayOut}
          tabIndex={isOnlyWayOut ? 0 : -1}
          accessibilityRole="button"
          accessibilityLabel={I18n.t("close")}
          onPress={() => Date.now() - openedAt > DOUBLE_TAP && dismiss()}
          style={[styles.scrim, props.emptyAreaStyle]}
        />
      </Animated.View>
      <Animated.View
        // In the browser "box-none" lets the sheet take presses even where all around it takes none.
        pointerEvents={isLeaving ? "none" : "box-none"}
        style={[
          isPopup ? styles.popupPlace : styles.sheetPlace,
          (isPopup || isFading) && { opacity: motion.presence },
          !isFading && { transform: [{ translateY: motion.offset }] },
        ]}
      >
        {!hideCloseButton && (
          <View style={styles.edge}>
            <Touchable
              accessibilityLabel={I18n.t("close")}
              disabled={!canBeClosed}
              onPress={dismiss}
              style={[
                isPopup ? styles.popupClose : styles.close,
                !canBeClosed && styles.disabled,
                props.closeButtonStyle,
              ]}
            >
              <Image
                source={isPopup ? closeOverlayPopup() : closeOverlay()}
                style={[isPopup ? styles.popupCloseIcon : styles.closeIcon, props.closeIconStyle]}
              />
            </Touchable>
          </View>
        )}
        <View {...motion.sheet} id={contentId} style={frame}>
          {props.scrollsItself ? (
            children()
          ) : (
            <ScrollView
              alwaysBounceVertical={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={[styles.content, arrangement]}
            >
              {children()}
            </ScrollView>
          )}
          {props.isLoading && <Loader style={styles.loader} />}
        </View>
      </Animated.View>
    </Frame>
  );
}
