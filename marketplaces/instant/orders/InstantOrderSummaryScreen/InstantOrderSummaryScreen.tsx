/*
 * Shows the breakdown of an order's total in a sheet, with a heading above and a button that
 * closes it below. The figures come in as a prop and go straight to the summary component, so
 * nothing is fetched here. useSheet supplies both ends of the sheet: the props the overlay is
 * spread with, and the close that the button calls.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { InstantOrderSummary } from "../../cart/InstantOrderSummary";
import type { InstantOrderDetailsData } from "../InstantOrderDetailsData";
import { sheetStyles } from "../sheetStyles";

export interface InstantOrderSummaryScreenProps extends ScreenProps {
  /**
   * A whole order fits here, as does an object with the summary alone.
   */
  data?: Pick<InstantOrderDetailsData, "orderSummary">;
}

/** What an order's total is made of. */
export function InstantOrderSummaryScreen({ navigator, data }: InstantOrderSummaryScreenProps) {
  const { sheet, close } = useSheet();
  return (
    <Overlay {...sheet} navigator={navigator} contentContainerStyle={sheetStyles.content}>
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={sheetStyles.heading}>
            {I18n.t("instant_order_summary")}
          </Text>
          <InstantOrderSummary orderSummary={data?.orderSummary} />
          <PrimaryButton title={I18n.t("instant_got_it")} onPress={close} style={sheetStyles.button} />
        </>
      )}
    </Overlay>
  );
}
