/*
 * Shows a wheel with a done button in an overlay. Turning the wheel only changes what this screen
 * holds; done hands the held value and index to the caller and then closes the overlay. Closing it
 * in another way reports nothing. The marketplace in the context decides which of the two style
 * sheets is used.
 */
import { type ComponentRef, useCallback, useContext, useRef, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenProps } from "../../navigation/screens";
import { Overlay } from "../Overlay";
import { PrimaryButton } from "../PrimaryButton";
import { moneySheetStyles, sheetStyles } from "./sheetStyles";

export interface PickerIOSScreenProps extends ScreenProps {
  /** What is chosen here, for screen readers. */
  title: string;
  data: readonly string[];
  initialValue?: string;
  /** -1 for a value that is not in `data`. */
  initialIndex: number;
  /**
   * The value is undefined when nothing was selected at the start and the wheel wasn't turned.
   */
  onSelectValue?: (value: string | undefined, index: number) => void;
  /**
   * Has no effect on money, where the button keeps its own look.
   */
  buttonStyle?: StyleProp<ViewStyle>;
}

export function PickerIOSScreen(props: PickerIOSScreenProps) {
  const { navigator, title, data, initialValue, initialIndex, onSelectValue, buttonStyle } = props;
  const context = useContext(Marketplace.context);
  const styles = Marketplace.getStylesFromContext(context, {
    default: sheetStyles,
    moneyStyles: moneySheetStyles,
  });
  const overlay = useRef<ComponentRef<typeof Overlay>>(null);
  // The initial props count only at the first render; later changes to them don't move the wheel.
  // Value and index are kept together so that they can't drift apart.
  const [held, setHeld] = useState({ value: initialValue, index: initialIndex });
  // Stays the same function across renders, so a turn doesn't hand the wheel a new callback.
  const turn = useCallback((value: string, index: number) => setHeld({ value, index }), []);
  const { WheelPicker } = platform.views;

  // Reports first and closes after, so the caller has the choice before the sheet starts to go.
  // Without `onSelectValue` the sheet just closes.
  const choose = () => {
    onSelectValue?.(held.value, held.index);
    overlay.current?.close();
  };
  return (
    <Overlay scrollsItself ref={overlay} navigator={navigator} childrenContainerStyle={styles.content}>
      {() => (
        <>
          <WheelPicker accessibilityLabel={title} values={data} selectedIndex={held.index} onChange={turn} />
          <View style={styles.button}>
            <PrimaryButton
              title={I18n.t("done")}
              onPress={choose}
              style={context.isMoney() ? undefined : buttonStyle}
            />
          </View>
        </>
      )}
    </Overlay>
  );
}
