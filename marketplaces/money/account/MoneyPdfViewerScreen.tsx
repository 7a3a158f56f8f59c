import { PDFDocument } from "../../../src/kit/PDFViewerScreen";
import { ScreenView } from "../../../src/kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";

export interface MoneyPdfViewerScreenProps extends ScreenProps {
  /** The document's address. */
  uri: string;
}

/** A document of Money's, such as its terms. */
export const MoneyPdfViewerScreen: ScreenComponent = ({ uri }: MoneyPdfViewerScreenProps) => (
  <ScreenView>
    <PDFDocument url={uri} />
  </ScreenView>
);

export default MoneyPdfViewerScreen;
