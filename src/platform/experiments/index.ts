export interface Variant {
  value?: string;
  payload?: unknown;
}

export interface ExperimentSettings {
  url: string;
  apiKey: string;
  fetchTimeoutMs: number;
  getUserId: () => string | undefined;
  trackExposure: (flag: string, variant: string) => void;
}

/** A client of the experiment service: it keeps the variants of the current user. */
export function createExperimentClient(settings: ExperimentSettings) {
  let variants: Record<string, Variant> = {};
  const exposed = new Set<string>();

  const fetchVariants = async () => {
    const abort = new AbortController();
    const timer = setTimeout(() => abort.abort(), settings.fetchTimeoutMs);
    try {
      const query = `userId=${encodeURIComponent(settings.getUserId() ?? '')}`;
      const answer = await fetch(`${settings.url}?${query}`, {
        headers: { 'X-Api-Key': settings.apiKey },
        signal: abort.signal,
      });
      if (!answer.ok) throw new Error(`The experiment service answered with status ${answer.status}`);
      variants = ((await answer.json()) as { variants: Record<string, Variant> }).variants;
    } finally {
      clearTimeout(timer);
    }
  };

  return {
    fetch: fetchVariants,
    /** Reading a variant exposes the user to it, which is reported once for each. */
    variant(flag: string, fallback: string): Variant {
      const variant = variants[flag] ?? { value: fallback };
      const exposure = `${settings.getUserId()}:${flag}:${variant.value}`;
      if (variants[flag] && !exposed.has(exposure)) {
        exposed.add(exposure);
        settings.trackExposure(flag, variant.value ?? '');
      }
      return variant;
    },
  };
}
