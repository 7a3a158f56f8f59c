/*
 * Shows a whole PDF as a scrollable column of canvases. The source is read into bytes, pdf.js
 * opens them with its worker, and the pages are then drawn one after another, each awaited before
 * the next begins. The cleanup sets a flag that is asked again after the waits, so a document that
 * was closed or replaced adds no page and calls no handler.
 */
import { GlobalWorkerOptions, getDocument, type PDFDocumentProxy } from "pdfjs-dist";
import worker from "pdfjs-dist/build/pdf.worker.min.mjs?url";
import { useEffect, useRef } from "react";
import { View } from "react-native";
import type { PdfViewProps } from "../../../platform";
import { readFile } from "../files";
import { say } from "../say";

GlobalWorkerOptions.workerSrc = worker;

async function read(source: PdfViewProps["source"]): Promise<Uint8Array> {
  // Base64 text becomes a data address, so both kinds of source go on as one `uri`, here without
  // the cache.
  const { uri, cache = false } =
    "uri" in source ? source : { uri: `data:application/pdf;base64,${source.base64}` };
  const content = /^https?:/.test(uri)
    ? await (await fetch(uri, { cache: cache ? "force-cache" : "default" })).blob()
    : await readFile(uri);
  return new Uint8Array(await content.arrayBuffer());
}

async function draw(pdf: PDFDocumentProxy, into: HTMLElement, isGone: () => boolean): Promise<void> {
  // A screen ratio of 3 is drawn at 2, which bounds the memory of each canvas.
  const sharpness = Math.min(2, window.devicePixelRatio || 1);
  for (let number = 1; number <= pdf.numPages && !isGone(); number++) {
    const page = await pdf.getPage(number);
    // The 16 are the canvas's two side margins of 8. A box without width still gives 1, so the
    // scale stays above zero.
    const width = Math.max(1, into.clientWidth - 16);
    // A box 616 wide leaves 600. A page 300 wide at sharpness 2 then gets scale 4: a canvas of
    // 1200 pixels shown at 600.
    const scale = (width / page.getViewport({ scale: 1 }).width) * sharpness;
    const viewport = page.getViewport({ scale });
    const canvas = document.createElement("canvas");
    canvas.width = viewport.width;
    canvas.height = viewport.height;
    canvas.style.cssText = "display:block;width:calc(100% - 16px);margin:8px;background:#fff";
    canvas.setAttribute("role", "img");
    canvas.setAttribute("aria-label", say(`Page ${number}`, `صفحة ${number}`));
    await page.render({ canvas, viewport }).promise;
    // Rendering was awaited, and the cleanup may have emptied the box meanwhile.
    if (!isGone()) into.append(canvas);
  }
}

export default function PdfView({ source, style, onLoadComplete, onError }: PdfViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const handlers = useRef({ onLoadComplete, onError });
  handlers.current = { onLoadComplete, onError };
  const key = "uri" in source ? source.uri : source.base64;

  // biome-ignore lint/correctness/useExhaustiveDependencies: an equal address is the same document
  useEffect(() => {
    let isGone = false;
    const pages = box.current;
    const task = read(source).then((data) => getDocument({ data }));
    const show = async () => {
      const pdf = await (await task).promise;
      if (isGone || !pages) return;
      await draw(pdf, pages, () => isGone);
      if (!isGone) handlers.current.onLoadComplete?.(pdf.numPages);
    };
    show().catch((error: unknown) => {
      if (!isGone) handlers.current.onError?.(error);
    });
    return () => {
      // Set before the destroying, so that a failure which this causes isn't reported.
      isGone = true;
      pages?.replaceChildren();
      task.then((loading) => loading.destroy()).catch(() => undefined);
    };
  }, [key]);

  return (
    <View style={style}>
      <div
        ref={box}
        dir="ltr"
        style={{ position: "absolute", inset: 0, overflow: "auto", background: "#e9ebef" }}
      />
    </View>
  );
}
