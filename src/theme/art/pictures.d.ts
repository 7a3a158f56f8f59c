/** A packaged picture: an address in a browser, a number on a phone. */
declare module "*.webp" {
  const picture: string | number;
  export default picture;
}
