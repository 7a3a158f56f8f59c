/*
 * Puts the store's operationalMsgDetails in a marked box and renders nothing when that text or the
 * whole operationality is missing; whether the store is closed is not looked at here, so the
 * caller has to test that.
 */
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTOperationality } from "../catalog/HTStoreData";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** Why a store takes no orders now. */
export const StoreServiceabilityBanner = ({ operationality }: { operationality?: HTOperationality }) =>
  operationality?.operationalMsgDetails ? (
    <Text allowFontScaling style={styles.banner}>
      {operationality.operationalMsgDetails}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  banner: {
    padding: HTSpacing.level5,
    borderStartWidth: 3,
    borderStartColor: HTColors.statusClosed,
    backgroundColor: HTColors.serviceabilityWarningBackground,
    color: HTColors.statusClosed,
    fontSize: HTFontSizes.level6,
    lineHeight: 18,
  },
});
