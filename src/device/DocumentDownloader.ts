/*
 * Picks a local path by the kind of document, fetches into that file and answers with the path.
 * Downloads by GET and by POST both end in `save`, where a status from 200 to 299 is a success and
 * everything else rejects without a reason. The set `awaited` ties choosing to saving: `save`
 * keeps its path there until the answer is settled, and `getDocumentPath` steps around the paths
 * it finds in it.
 */
import { Platform } from "react-native";
import { platform } from "../../platform";
import config from "../api/altConfig";
import { FetchBlob } from "../api/FetchBlob";

const extensions = Object.freeze({ PDF: ".pdf", JPG: ".jpg", USDZ: ".usdz" });

const names = new Map<string, string>([
  [extensions.PDF, "zarn-doc-80038888"],
  [extensions.JPG, "zarn-doc-80038888"],
  [extensions.USDZ, "zarn-ar-file-80038888"],
]);

/** The files that an answer is on its way to. */
const awaited = new Set<string>();

/** Saves documents of the server as local files and answers with their paths. */
export class DocumentDownloader {
  static readonly extensions = extensions;

  static getFileName(kind: string): string {
    return names.get(kind) ?? "";
  }

  static getFileExtension(kind: string): string {
    return names.has(kind) ? kind : "";
  }

  static downloadDocument(url = "", kind = ""): Promise<string> {
    // On Android, kinds other than PDF go to the picture folder under a random number, so they add
    // up there instead of replacing each other.
    if (Platform.OS !== "android" || kind === extensions.PDF) return save(getDocumentPath(kind), "GET", url);
    // `Math.random` can give 0, which rounds up to 0; `|| 1` keeps the number between 1 and
    // 1,000,000.
    const number = Math.ceil(Math.random() * 1_000_000) || 1;
    return save(getPath(platform.files.dirs.PictureDir, kind, number), "GET", url);
  }

  static downloadInvoice(url = "", token = "", kind = ""): Promise<string> {
    const body = JSON.stringify({ token });
    return save(getDocumentPath(kind), "POST", url, { "content-type": "application/json" }, body);
  }

  static downloadInvoicePDF(token: string): Promise<string> {
    const url = config.env === "staging" ? config.stagingDocumentsUrl : config.productionDocumentsUrl;
    return DocumentDownloader.downloadInvoice(url, token, extensions.PDF);
  }
}

const getPath = (folder: string, kind: string, suffix: string | number) =>
  `${folder}/${DocumentDownloader.getFileName(kind)}${suffix}${DocumentDownloader.getFileExtension(kind)}`;

/** A document takes the place of the last of its kind. While that is awaited, it would come late and take it back. */
function getDocumentPath(kind: string, attempt = 1): string {
  // The first attempt has no suffix. While `zarn-doc-80038888.pdf` is awaited, the second gives
  // `zarn-doc-80038888-2.pdf`.
  const path = getPath(platform.files.dirs.DocumentDir, kind, attempt > 1 ? `-${attempt}` : "");
  return awaited.has(path) ? getDocumentPath(kind, attempt + 1) : path;
}

async function save(
  path: string,
  method: string,
  url: string,
  headers?: Record<string, string>,
  body?: string,
): Promise<string> {
  // This has to come before the first `await`: it then runs in the same turn in which the path was
  // chosen, and no other call can choose that path in between.
  awaited.add(path);
  try {
    const answer = await FetchBlob.config({ path }).fetch(method, url, headers, body);
    const { status } = answer.info();
    if (status >= 200 && status < 300) return answer.path();
    await platform.files.remove(path);
  } catch {
    // Rejected below.
  } finally {
    awaited.delete(path);
  }
  return Promise.reject();
}
