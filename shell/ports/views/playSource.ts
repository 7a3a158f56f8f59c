async function attachStream(video: HTMLVideoElement, address: string, onError: () => void) {
  const { default: Hls } = await import("hls.js/light");
  const player = new Hls();
  player.on(Hls.Events.ERROR, (_event, { fatal }) => {
    if (fatal) onError();
  });
  player.loadSource(new URL(address, window.location.href).href);
  player.attachMedia(video);
  return player;
}

/**
 * Loads a file or a stream into the view, until the answer is called. Streams need a player of their own where
 * the browser has none; it is loaded for them alone.
 */
export function playSource(video: HTMLVideoElement, address: string, onError: () => void): () => void {
  const isStream = /\.m3u8(?:$|\?)/.test(address);
  if (!isStream || video.canPlayType("application/vnd.apple.mpegurl")) {
    video.src = address;
    return () => {
      video.removeAttribute("src");
      video.load();
    };
  }
  const player = attachStream(video, address, onError);
  player.catch(onError);
  return () => {
    player.then((attached) => attached.destroy()).catch(() => undefined);
  };
}

/** Browsers start only silent videos before the page was touched. */
export async function playAloudOrSilently(video: HTMLVideoElement): Promise<void> {
  try {
    await video.play();
  } catch (error) {
    if (!(error instanceof DOMException) || error.name !== "NotAllowedError") return;
    video.muted = true;
    await video.play().catch(() => undefined);
  }
}
