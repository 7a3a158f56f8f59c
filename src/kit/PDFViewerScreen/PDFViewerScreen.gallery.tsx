/*
 * Shows two buttons that push the PDF screen with a token service answering at once, so the two
 * states differ in the token alone.
 */
import { Button } from "../Button";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";

/**
 * Returns the render function for a title and token; nothing is pushed until the button is
 * pressed.
 */
const document = (title: string, invoiceToken: string) => () => {
  const tokenService = async () => ({ data: { invoice_token: invoiceToken } });
  const open = () => galleryNavigator().push({ screen: "zarn.PDFViewerScreen", passProps: { tokenService } });
  return <Button title={title} onPress={open} style={{ height: 44, borderWidth: 1 }} />;
};

export default {
  title: "PDFViewerScreen",
  states: [
    { name: "An invoice", render: document("Open", "INV-80038888") },
    { name: "Fails to load", render: document("Open", "?") },
  ],
} satisfies Story;
