/*
 * Shares the message of a gift card through WhatsApp, and through the general share sheet when
 * that throws. iOS opens a link that carries the text alone; elsewhere the picture is fetched
 * first and handed over with the message.
 */
import { Linking, Platform } from "react-native";
import { platform } from "../../platform";
import { FetchBlob } from "../api/FetchBlob";

export const GiftCardsShareUtils = {
  async shareGeneral(message: string): Promise<void> {
    await platform.sharing.open({ title: "Share", message }).catch(() => undefined);
  },

  async shareViaWhatsApp(message: string, imageUrl: string): Promise<void> {
    try {
      if (Platform.OS === "ios") {
        const address = `whatsapp://send?text=${encodeURIComponent(message)}`;
        // Thrown only to reach the `catch` below, which opens the general sheet.
        if (!(await Linking.canOpenURL(address))) throw new Error("WhatsApp is not installed");
        await Linking.openURL(address);
        return;
      }
      const picture = await FetchBlob.fetch("GET", imageUrl);
      if (picture.info().status !== 200) return;
      await platform.sharing.openIn("whatsapp", {
        title: "Share via",
        message,
        url: `data:image/jpeg;base64,${await picture.base64()}`,
        fileName: "image.jpg",
      });
    } catch {
      await GiftCardsShareUtils.shareGeneral(message);
    }
  },
};
