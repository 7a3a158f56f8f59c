/*
 * Lays a header over the body and switches it between floating buttons and a filled bar with a
 * title. It does not watch the body itself: the owner must pass each scroll event to
 * onScreenScroll on the ref, which stores in isPast whether the edge has been passed. A fixed
 * header is filled from the start. As a modal, the screen has a close button at the right that
 * dismisses it, in place of the back button that pops.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { styles } from "./styles";

export interface ScreenWithDrawBehindHeaderHandle {
  /** To be called with each scroll of the body. The test says from which offset on the header is filled. */
  onScreenScroll(event: NativeSyntheticEvent<NativeScrollEvent>, test?: (offset: number) => boolean): void;
}

export interface ScreenWithDrawBehindHeaderProps {
  ref?: Ref<ScreenWithDrawBehindHeaderHandle>;
  navigator: ScreenNavigator;
  headerTitle?: string;
  /** The height of the picture that the header lies over. */
  headerChangeAfter?: number;
  /** There is no picture: the body starts below the header. */
  isFixedHeader?: boolean;
  isModal?: boolean;
  /**
   * Drawn whether the header is filled or not, and before the close button of a modal.
   */
  renderHeaderRightView?: () => ReactNode;
  children?: ReactNode;
}

/** Buttons that float over a picture; once that has scrolled away, a bar with the title. */
export function ScreenWithDrawBehindHeader(props: ScreenWithDrawBehindHeaderProps) {
  const { ref, navigator, headerTitle, headerChangeAfter = 0, isFixedHeader, isModal, children } = props;
  const [isPast, setIsPast] = useState(false);
  // The handle is made anew when headerChangeAfter changes, because onScreenScroll would otherwise
  // go on measuring against the old height.
  useImperativeHandle(
    ref,
    () => ({
      onScreenScroll({ nativeEvent }, test) {
        const offset = nativeEvent.contentOffset.y;
        // The header covers part of the picture, so its height is taken off: if it were 80 high
        // over a picture of 200, the bar would fill beyond an offset of 120, as the picture's
        // lower edge slips under it.
        const edge = headerChangeAfter - ThemeManager.metrics.drawBehindHeaderHeight();
        // A test from the caller replaces the edge altogether. Storing a boolean instead of the
        // offset means that scrolling on the same side of the edge changes no state.
        setIsPast(test ? test(offset) : offset > edge);
      },
    }),
    [headerChangeAfter],
  );

  // A fixed header stays filled whatever the scroll reports. The title is mounted along with the
  // filling, so it is absent while the buttons float.
  const isFilled = isFixedHeader || isPast;
  const { icons } = ThemeManager;
  return (
    <View style={[styles.container, isFixedHeader && styles.fixedContainer]}>
      <View style={[styles.header, isFilled && styles.filledHeader]}>
        <View style={styles.row}>
          <View style={[styles.left, isModal && styles.modalLeft]}>
            {!isModal && (
              <Touchable
                accessibilityLabel={I18n.t("back")}
                onPress={() => void navigator.pop()}
                style={[styles.button, styles.back]}
              >
                <Image source={icons.back()} style={styles.icon} />
              </Touchable>
            )}
            {isFilled && (
              <Text numberOfLines={1} accessibilityRole="header" style={styles.title}>
                {headerTitle}
              </Text>
            )}
          </View>
          <View style={styles.right}>
            {props.renderHeaderRightView?.()}
            {isModal && (
              <Touchable
                accessibilityLabel={I18n.t("close")}
                onPress={() => void navigator.dismissModal()}
                style={[styles.button, styles.close]}
              >
                <Image source={icons.close()} style={styles.icon} />
              </Touchable>
            )}
          </View>
        </View>
      </View>
      {children}
    </View>
  );
}
