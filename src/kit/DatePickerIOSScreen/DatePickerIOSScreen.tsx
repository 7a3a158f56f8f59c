/*
 * Shows a date wheel in an overlay with a button that confirms the choice. Turning the wheel
 * changes only the local `date`; the button passes it to `onSelectDate` and then closes the
 * overlay through its ref. Closing the overlay in another way reports nothing. The date is held as
 * a text and made into a `Date` within the limits for each render of the wheel.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import type { ScreenProps } from "../../navigation/screens";
import { dateText, readDate, startDate } from "../DatePicker";
import { Overlay } from "../Overlay";
import { sheetStyles as styles } from "../PickerIOSScreen/sheetStyles";
import { PrimaryButton } from "../PrimaryButton";

export interface DatePickerIOSScreenProps extends ScreenProps {
  /** Dates are texts such as "2024-02-05". */
  initialDate?: string;
  /**
   * Called even if the wheel was not turned: the date it opened at then counts as chosen.
   */
  onSelectDate?: (date: string) => void;
  minimumDate?: string;
  maximumDate?: string;
  /** Stands above the wheel, the children under it. */
  title?: ReactNode;
  children?: ReactNode;
}

export function DatePickerIOSScreen(props: DatePickerIOSScreenProps) {
  const { navigator, initialDate, onSelectDate, minimumDate, maximumDate, title, children } = props;
  const overlay = useRef<ComponentRef<typeof Overlay>>(null);
  // The initial value is computed once, on the first render, so a later `initialDate` does not
  // move the wheel. An `initialDate` outside the limits starts at the nearer one, and that is what
  // pressing the button at once reports.
  const [date, setDate] = useState(() => dateText(startDate(initialDate, { minimumDate, maximumDate })));
  const { DatePicker } = platform.views;

  const choose = () => {
    onSelectDate?.(date);
    overlay.current?.close();
  };
  return (
    <Overlay scrollsItself ref={overlay} navigator={navigator} childrenContainerStyle={styles.content}>
      {() => (
        <>
          {title}
          <DatePicker
            value={startDate(date, { minimumDate, maximumDate })}
            minimumDate={readDate(minimumDate)}
            maximumDate={readDate(maximumDate)}
            mode="date"
            onChange={(turned) => setDate(dateText(turned))}
          />
          {children}
          <View style={styles.button}>
            <PrimaryButton title={I18n.t("done")} onPress={choose} style={{ borderRadius: 8 }} />
          </View>
        </>
      )}
    </Overlay>
  );
}
