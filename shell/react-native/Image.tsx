/*
 * Draws a picture as an `img` that fills a clipped view, with phone-like fit, tint, blur and load
 * events. The source is reduced to one address by `resolve`, and `netUrl` turns that into what the
 * browser loads. Resize mode and tint are split off the style, and what remains of it shapes the
 * view. `getSize` and `prefetch` load through an element of their own that is not in the page.
 */
import { type CSSProperties, type Ref, type SyntheticEvent, useEffect } from "react";
import type {
  ImageBackgroundProps,
  ImageProps,
  ImageResizeMode,
  ImageSize,
  ImageStyle,
  ImageURISource,
  View as NativeView,
  StyleProp,
  ViewStyle,
} from "react-native";
import { StyleSheet, View } from "react-native-web";
import { netUrl } from "../network";

/** Pictures that the bundler packs are plain addresses in a browser. */
type Source = ImageProps["source"] | string;

function resolve(source: Source): Partial<ImageURISource> {
  // Of several sources the last one is taken, whatever its size. An empty list ends as an empty
  // object, as a bare number does.
  const one = Array.isArray(source) ? source.at(-1) : source;
  if (typeof one === "string") return { uri: one };
  return typeof one === "object" ? one : {};
}

const fits: Record<ImageResizeMode, CSSProperties["objectFit"]> = {
  cover: "cover",
  contain: "contain",
  stretch: "fill",
  center: "scale-down",
  repeat: "none",
  none: "none",
};

const fill: CSSProperties = { position: "absolute", inset: 0, width: "100%", height: "100%" };

function ImageView(props: ImageProps & { ref?: Ref<NativeView> }) {
  const { source, src, style, resizeMode, tintColor, blurRadius, alt, accessibilityLabel, ref, ...rest } =
    props;
  const { onLoad, onLoadStart, onLoadEnd, onError, defaultSource, width, height, ...view } = rest;
  const given = resolve(src ?? source);
  // With `||` an empty uri falls back to the default source just as a missing one does.
  const uri = given.uri || resolve(defaultSource).uri;
  const address = uri ? netUrl(uri) : undefined;
  const {
    resizeMode: styledMode,
    tintColor: styledTint,
    ...box
  } = StyleSheet.flatten<ImageStyle>(style) ?? ({} as ImageStyle);
  const fit = fits[resizeMode ?? styledMode ?? "cover"];
  const tint = tintColor ?? styledTint;
  const label = accessibilityLabel ?? alt;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new handler is no new picture
  useEffect(() => {
    // Without an address no `img` is drawn, so neither this event nor the later ones come.
    if (address) onLoadStart?.();
  }, [address]);

  const loaded = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    const { naturalWidth, naturalHeight } = currentTarget;
    const event = { nativeEvent: { source: { width: naturalWidth, height: naturalHeight, uri } } };
    onLoad?.(event as Parameters<NonNullable<typeof onLoad>>[0]);
    onLoadEnd?.();
  };
  // The `img` is keyed by its address, so a new address gets a new element and the hidden style
  // set here doesn't carry over to it.
  const failed = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    // Phones show nothing, browsers a torn sheet.
    currentTarget.style.visibility = "hidden";
    const event = { nativeEvent: { error: `No picture at ${uri}` } };
    onError?.(event as Parameters<NonNullable<typeof onError>>[0]);
    onLoadEnd?.();
  };
  // A tint is a coloured box cut out in the shape of the picture, while the `img` stays at opacity
  // 0 and still reports its loading. The mask follows the fit: stretch becomes 100% 100%, cover
  // stays cover, and contain, center, repeat and none all become contain.
  const mask = `url("${address}") center / ${fit === "fill" ? "100% 100%" : fit === "cover" ? "cover" : "contain"} no-repeat`;

  // Later styles win: a width in the style beats the prop, which beats the source's own. The label
  // sits on the view, which is why the `img` has an empty alt.
  return (
    <View
      {...view}
      ref={ref}
      {...(label ? { role: "img", "aria-label": label } : {})}
      style={[
        styles.frame,
        { width: width ?? given.width, height: height ?? given.height },
        box as StyleProp<ViewStyle>,
      ]}
    >
      {address ? (
        <img
          key={address}
          src={address}
          alt=""
          decoding="async"
          draggable={false}
          onLoad={loaded}
          onError={failed}
          style={{
            ...fill,
            objectFit: fit,
            opacity: tint ? 0 : undefined,
            filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
          }}
        />
      ) : null}
      {address && tint ? <div style={{ ...fill, background: String(tint), mask }} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: "hidden" } });

function load(uri: string): Promise<HTMLImageElement> {
  const image = new window.Image();
  return new Promise((resolve, reject) => {
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error(`No picture at ${uri}`));
    // Set last, so that both handlers are in place before loading starts.
    image.src = netUrl(uri);
  });
}

type Success = (width: number, height: number) => void;
type Failure = (error: unknown) => void;

async function getSize(uri: string, success?: Success, failure?: Failure): Promise<ImageSize | undefined> {
  try {
    const { naturalWidth: width, naturalHeight: height } = await load(uri);
    success?.(width, height);
    return { width, height };
  } catch (error) {
    // Given a success callback, a failure goes to `failure` and the promise resolves to undefined;
    // without one the promise rejects. What `success` itself throws lands here too.
    if (!success) throw error;
    failure?.(error);
  }
}

export const Image = Object.assign(ImageView, {
  getSize,
  getSizeWithHeaders: (uri: string, _headers: object, success?: Success, failure?: Failure) =>
    getSize(uri, success, failure),
  prefetch: (uri: string) => load(uri).then(() => true),
  resolveAssetSource: (source: Source) => ({ width: 0, height: 0, scale: 1, uri: "", ...resolve(source) }),
});

export function ImageBackground({
  children,
  style,
  imageStyle,
  imageRef: _imageRef,
  ...image
}: ImageBackgroundProps) {
  // The picture is placed first and out of the flow, so the views among the children are drawn
  // over it and alone give the box its size.
  return (
    <View style={style}>
      <Image {...image} style={[StyleSheet.absoluteFill, imageStyle]} />
      {children}
    </View>
  );
}
