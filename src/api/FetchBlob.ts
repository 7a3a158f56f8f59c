import { type FileAnswer, platform } from "../../platform";
import { getDeviceHeaders } from "./defaultHeaders";
import { isOwnAddress } from "./ownHosts";

type Body = string | { filePath: string };
interface Options {
  /** Where to keep the answer. */
  path?: string;
  timeout?: number;
}

function send(
  { path, timeout }: Options,
  method: string,
  url: string,
  headers: Record<string, string> = {},
  body?: Body,
): Promise<FileAnswer> {
  const own = isOwnAddress(url) ? getDeviceHeaders() : {};
  return platform.files.fetch({ method, url, headers: { ...own, ...headers }, body, timeout }, { path });
}

/** Transfers of local files, for example a photo to a signed address. */
export const FetchBlob = {
  fetch: (method: string, url: string, headers?: Record<string, string>, body?: Body): Promise<FileAnswer> =>
    send({}, method, url, headers, body),
  /** Makes the file at this path the body. */
  wrap: (filePath: string): Body => ({ filePath }),
  config: (options: Options) => ({
    fetch: (method: string, url: string, headers?: Record<string, string>, body?: Body) =>
      send(options, method, url, headers, body),
  }),
};
