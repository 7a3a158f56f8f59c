/** Runs in the page: films what `draw` paints, frame by frame from its time alone, as the bytes of a video. */
async function capture(canvas, draw, seconds, videoBitsPerSecond) {
  const recorder = new MediaRecorder(canvas.captureStream(30), {
    mimeType: "video/mp4;codecs=avc1.42E01F",
    videoBitsPerSecond,
  });
  const parts = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  draw(0);
  recorder.start();
  const start = performance.now();
  await new Promise((resolve) => {
    const next = () => {
      const time = (performance.now() - start) / 1000;
      draw(time);
      if (time < seconds) requestAnimationFrame(next);
      else resolve();
    };
    next();
  });
  await new Promise((resolve) => {
    recorder.onstop = resolve;
    recorder.stop();
  });
  return Array.from(new Uint8Array(await new Blob(parts).arrayBuffer()));
}

/** Runs in the page, too. */
const loadPictures = (sources) =>
  Promise.all(
    sources.map(async (src) => {
      const image = new Image();
      image.src = src;
      await image.decode();
      return image;
    }),
  );

/** Gives the scripts of a page `loadPictures(sources)` and `capture(canvas, draw, seconds, bitsPerSecond)`. */
export const addCapture = (page) =>
  page.addScriptTag({ content: `window.capture = ${capture}; window.loadPictures = ${loadPictures}` });
