/*
 * Passes a screen's props on to FeeSheet, with the breakdown serving twice: its title heads the
 * sheet and the whole of it supplies the details.
 */
import type { ScreenProps } from "../../navigation/screens";
import type { ImportFeeBreakdown } from "../CartData";
import { FeeSheet } from "../FeeSheet";

export interface FeeBreakdownOverlayScreenProps extends ScreenProps {
  /** Shown as it comes. */
  feeAmount?: string;
  breakdown: ImportFeeBreakdown;
}

/** What makes up the import fee. */
export function FeeBreakdownOverlayScreen({
  navigator,
  feeAmount,
  breakdown,
}: FeeBreakdownOverlayScreenProps) {
  return <FeeSheet navigator={navigator} title={breakdown.title} amount={feeAmount} details={breakdown} />;
}
