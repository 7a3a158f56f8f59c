import { useEffect, useState } from "react";
import { Image } from "react-native";

/** How high a picture is at this width. One that can't be measured has none, and is not waited for. */
export function usePictureHeight(uri: string | undefined, width: number) {
  const [measured, setMeasured] = useState<{ uri: string; ratio?: number }>();
  useEffect(() => {
    if (!uri) return undefined;
    let isMounted = true;
    const keep = (ratio?: number) => isMounted && setMeasured({ uri, ratio });
    Image.getSize(
      uri,
      (own, high) => keep(own ? high / own : undefined),
      () => keep(),
    );
    return () => {
      isMounted = false;
    };
  }, [uri]);
  const ratio = measured?.uri === uri ? measured?.ratio : undefined;
  return { height: ratio && ratio * width, isLoading: Boolean(uri) && measured?.uri !== uri };
}
