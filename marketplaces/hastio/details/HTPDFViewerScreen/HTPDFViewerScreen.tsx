/*
 * Puts a PDF document below the account header. Address, title and token arrive as screen props
 * and go on unchanged to `PDFDocument`, which shows the document.
 */
import { PDFDocument } from "../../../../src/kit/PDFViewerScreen";
import { ScreenView } from "../../../../src/kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTAccountHeader } from "../../account/HTAccountHeader";
import { HTColors } from "../../theme/tokens";

export interface HTPDFViewerScreenProps extends ScreenProps {
  pdfUrl: string;
  title: string;
  /** The document is got by sending `token` to the address. */
  isInvoice?: boolean;
  /**
   * The type doesn't tie it to `isInvoice`, so the compiler won't notice an invoice opened without
   * a token; whoever opens one has to pass both.
   */
  token?: string;
}

/** An invoice under this marketplace's own header. */
export const HTPDFViewerScreen: ScreenComponent = (props: HTPDFViewerScreenProps) => {
  const { navigator, pdfUrl, title, isInvoice, token } = props;
  return (
    <ScreenView offsetHeader="statusbar" style={styles.screen}>
      <HTAccountHeader navigator={navigator} title={title} />
      <PDFDocument url={pdfUrl} isInvoice={isInvoice} token={token} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ screen: { backgroundColor: HTColors.white } });
