import { useLayoutEffect, useState } from "react";
import { platform } from "../../../platform";
import { DocumentDownloader } from "../../device/DocumentDownloader";
import { I18n } from "../../i18n/I18n";
import type { ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { Button } from "../Button";
import { FeedbackView } from "../FeedbackView";
import { ScreenView } from "../ScreenView";

export interface DocumentSource {
  url?: string;
  /** The document is got by sending `token` to `url`. */
  isInvoice?: boolean;
  token?: string;
  /** Asks the server for the token of an invoice. */
  tokenService?: () => Promise<{ data: { invoice_token: string } }>;
}

const { PDF } = DocumentDownloader.extensions;

/** Answers with the path of the saved document; with nothing where too little is known to load one. */
function download({ url, isInvoice, token, tokenService }: DocumentSource): Promise<string> | undefined {
  if (tokenService) {
    return tokenService().then(({ data }) => DocumentDownloader.downloadInvoicePDF(data.invoice_token));
  }
  if (!url || (isInvoice && !token)) return undefined;
  return isInvoice
    ? DocumentDownloader.downloadInvoice(url, token, PDF)
    : DocumentDownloader.downloadDocument(url, PDF);
}

/** A PDF document of the server, which the customer can pass on. */
export function PDFDocument(props: DocumentSource) {
  const [screenState, setScreenState] = useState<ScreenState>(
    props.url ? ScreenState.DEFAULT : ScreenState.ERROR,
  );
  const [pdfSavedPath, setPdfSavedPath] = useState("");
  const fail = () => setScreenState(ScreenState.ERROR);

  const load = () => {
    const path = download(props);
    if (!path) return;
    setScreenState(ScreenState.LOADING);
    path.then((saved) => {
      setPdfSavedPath(saved);
      setScreenState(ScreenState.SUCCESS);
    }, fail);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and before anything is seen
  useLayoutEffect(load, []);

  const uri = `file://${pdfSavedPath}`;
  const share = () => {
    const title = I18n.t("pdf_title");
    platform.sharing
      .open({ title, subject: title, message: I18n.t("pdf_message"), url: uri })
      .catch(() => undefined);
  };
  const { PdfView } = platform.views;
  return (
    <FeedbackView state={screenState} errorView={{ buttonAction: load }} offsetHeader="none">
      {() => (
        <>
          <PdfView source={{ uri }} onError={fail} style={styles.document} />
          <ShareButton onPress={share} />
        </>
      )}
    </FeedbackView>
  );
}

/** Floats over a document. */
export const ShareButton = ({ onPress }: { onPress: () => void }) => (
  <Button title={I18n.t("share")} onPress={onPress} style={styles.share} textStyle={styles.shareText} />
);

export const PDFViewerScreen = (props: ScreenProps & DocumentSource) => (
  <ScreenView>
    <PDFDocument {...props} />
  </ScreenView>
);

const styles = StyleSheet.create({
  document: { flex: 1 },
  share: {
    position: "absolute",
    bottom: 20,
    end: 20,
    height: 44,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: "$yellowColor",
  },
  shareText: { fontWeight: "bold", color: "$blackColor" },
});
