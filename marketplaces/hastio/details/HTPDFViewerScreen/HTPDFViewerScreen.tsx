import { View } from "react-native";
import { PDFDocument } from "../../../../src/kit/PDFViewerScreen";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTAccountHeader } from "../../account/HTAccountHeader";
import { HTColors } from "../../theme/tokens";

export interface HTPDFViewerScreenProps extends ScreenProps {
  pdfUrl: string;
  title: string;
  /** The document is got by sending `token` to the address. */
  isInvoice?: boolean;
  token?: string;
}

/** An invoice under this marketplace's own header. */
export const HTPDFViewerScreen: ScreenComponent = (props: HTPDFViewerScreenProps) => {
  const { navigator, pdfUrl, title, isInvoice, token } = props;
  return (
    <View style={styles.screen}>
      <HTAccountHeader navigator={navigator} title={title} />
      <PDFDocument url={pdfUrl} isInvoice={isInvoice} token={token} />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: HTColors.white } });
