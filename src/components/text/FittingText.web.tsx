import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** Browsers cut a text that is too long for its line; this one shrinks instead. */
export function FittingText({ adjustsFontSizeToFit: _, minimumFontScale = 0.5, ...props }: TextProps) {
  const ref = useRef<Text>(null);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};

  useLayoutEffect(() => {
    const line = ref.current as unknown as HTMLElement;
    const fit = () => {
      line.style.fontSize = `${fontSize}px`;
      // `scrollWidth` is rounded, and a text may be cut for half a pixel.
      const text = document.createRange();
      text.selectNodeContents(line);
      const fitting = line.getBoundingClientRect().width / text.getBoundingClientRect().width;
      const scale = Math.max(minimumFontScale, fitting);
      if (scale < 1) line.style.fontSize = `${Math.floor(fontSize * scale * 10) / 10}px`;
    };
    fit();
    // The line may get its width, and the text its typeface, only later.
    const observer = new ResizeObserver(fit);
    observer.observe(line);
    document.fonts?.addEventListener('loadingdone', fit);
    return () => {
      observer.disconnect();
      document.fonts?.removeEventListener('loadingdone', fit);
    };
  }, [fontSize, minimumFontScale, props.children]);

  return <Text numberOfLines={1} {...props} ref={ref} />;
}
