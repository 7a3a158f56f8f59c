import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { OrderActionTypes } from "../../store/statuses";
import { StyleSheet } from "../../theme/StyleSheet";
import { SheetTitle } from "../SheetTitle";

export interface OrderActionOverlayScreenProps extends ScreenProps {
  code?: string;
  /** One of `OrderActionTypes`. */
  type?: string;
  shipmentNumber?: string;
}

/** The code that opens a locker, or that the driver asks for. */
export function OrderActionOverlayScreen({ navigator, code, type }: OrderActionOverlayScreenProps) {
  const { sheet, close } = useSheet();
  const isLocker = type === OrderActionTypes.LOCKER_CODE;
  return (
    <Overlay {...sheet} navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <SheetTitle>{I18n.t(isLocker ? "locker_code_title" : "delivery_code_title")}</SheetTitle>
          <Text>{I18n.t(isLocker ? "locker_code_text" : "delivery_code_text")}</Text>
          <Text selectable style={styles.code}>
            {code}
          </Text>
          <PrimaryButton title={I18n.t("close")} onPress={close} />
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 16" },
  code: { marginVertical: 24, fontSize: 36, letterSpacing: 8, fontWeight: "bold", textAlign: "center" },
});
