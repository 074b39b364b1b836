/** Images of other hosts are asked for without cookies, so that their pixels may be read. */
export const loadImage = (src: string): Promise<HTMLImageElement> =>
  new Promise((resolve, reject) => {
    const image = new Image();
    if (!src.startsWith("data:image")) image.crossOrigin = "anonymous";
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error(`No image at ${src}`));
    image.src = src;
  });
