import { FetchBlob } from "./FetchBlob";

/** Enough for a large photo over a slow line. */
const longestUpload = 60_000;

/** Puts a photo of the phone into the storage, which takes it by its signed address alone and calls it all PNG. */
export async function putPhoto({ uri }: { uri: string }, signedAddress: string): Promise<void> {
  const photo = FetchBlob.wrap(uri.replace(/^file:\/\//, ""));
  const transfer = FetchBlob.config({ timeout: longestUpload });
  const answer = await transfer.fetch("PUT", signedAddress, { "Content-Type": "image/png" }, photo);
  const { status } = answer.info();
  if (status < 200 || status > 299) throw new Error(`The storage refused a photo: ${status}`);
}
