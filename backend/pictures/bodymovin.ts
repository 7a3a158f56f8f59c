/** What animation documents are put together from. */
export const fixed = (k: number | number[]) => ({ a: 0, k });

/**
 * The id doubles as the reference to a picture, so an asset with the same id must be in the
 * document.
 */
export function layer(id: string, index: number, length: number, transform: object) {
  return {
    ddd: 0,
    ind: index,
    ty: 2,
    nm: id,
    refId: id,
    sr: 1,
    ks: transform,
    ao: 0,
    ip: 0,
    op: length,
    st: 0,
    bm: 0,
  };
}

/**
 * The empty folder and the embedded flag make players read the picture from the data URL.
 */
export const asset = (id: string, w: number, h: number, type: string, data: string) => ({
  id,
  w,
  h,
  u: "",
  p: `data:${type};base64,${data}`,
  e: 1,
});
