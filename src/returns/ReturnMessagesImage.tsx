import { useEffect, useEffectEvent, useState } from "react";
import { Image } from "../kit/Image";
import { StyleSheet } from "../theme/StyleSheet";
import { ReturnsService } from "./ReturnsService";

interface Props {
  fileKey: string;
  /** Told where the picture can be seen for now. */
  addBackImageUrls: (url: string) => void;
}

/** A picture of a conversation. Its address is asked for once, and good for a short time. */
export function ReturnMessagesImage({ fileKey, addBackImageUrls }: Props) {
  const [uri, setUri] = useState("");
  const load = useEffectEvent(async () => {
    try {
      const { url = "" } = (await ReturnsService.getSignedUrlForMessagingImages({ fileKey })).data;
      setUri(url);
      addBackImageUrls(url);
    } catch {
      // The bubble stays empty.
    }
  });
  useEffect(() => void load(), []);
  return <Image source={uri ? { uri } : undefined} resizeMode="contain" style={styles.image} />;
}

const styles = StyleSheet.create({ image: { width: "0.6 * $screenWidth", height: 160 } });
