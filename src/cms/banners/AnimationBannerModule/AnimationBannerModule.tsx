import { useEffect, useRef, useState } from "react";
import { platform, type VectorAnimationHandle } from "../../../../platform";
import { ApiClient } from "../../../api/ApiClient";
import { Loader } from "../../../kit/Loader";
import { StaticImage } from "../../../kit/StaticImage";

export interface AnimationBannerModuleProps {
  lottieUrl: string;
  /** Height in per cent of the width. */
  ratio?: number | string;
  /** Shown when the animation cannot be had. */
  fallbackImage?: string | null;
  width: number;
  /** The row is on the screen: an animation that has left it rests. */
  isViewable?: boolean;
}

const KEPT = 10;
/** Rows are taken down off the screen; who scrolls back must not wait again. */
const documents = new Map<string, object>();

async function load(url: string): Promise<object | undefined> {
  const known = documents.get(url);
  if (known) return known;
  const { data } = await ApiClient.get<unknown>(url, { baseURL: "" });
  if (typeof data !== "object" || data === null || Object.keys(data).length === 0) return undefined;
  if (documents.size >= KEPT) documents.clear();
  documents.set(url, data);
  return data;
}

/** A banner that is an animation document from the server. The player runs no scripts. */
export function AnimationBannerModule(props: AnimationBannerModuleProps) {
  const { lottieUrl, ratio, fallbackImage, width, isViewable = true } = props;
  const [animation, setAnimation] = useState(() => documents.get(lottieUrl));
  const [isLoading, setLoading] = useState(!animation);
  const player = useRef<VectorAnimationHandle>(null);

  useEffect(() => {
    let isGone = false;
    setAnimation(documents.get(lottieUrl));
    setLoading(!documents.has(lottieUrl));
    load(lottieUrl)
      .then((document) => !isGone && document && setAnimation(document))
      .catch(() => undefined)
      .finally(() => !isGone && setLoading(false));
    return () => {
      isGone = true;
    };
  }, [lottieUrl]);

  useEffect(() => {
    if (isViewable) player.current?.play();
    else player.current?.pause();
  }, [isViewable]);

  if (platform.application.launchArguments.isE2E) return null;
  const share = Number(ratio) || 0;
  const box = { width, height: share ? (width * share) / 100 : width };
  if (isLoading) return <Loader size={22} style={box} />;
  if (!animation) return <StaticImage url={fallbackImage} ratio={share || undefined} width={width} />;
  return (
    <platform.views.VectorAnimation
      ref={player}
      source={animation}
      autoPlay
      loop
      resizeMode="contain"
      onError={() => setAnimation(undefined)}
      style={box}
    />
  );
}
