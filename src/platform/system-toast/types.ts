export interface SystemToastOptions {
  duration: 'short' | 'long';
}
