import { inTime } from '#/utils/inTime';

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
    const userId = settings.getUserId();
    const fetched = await inTime(settings.fetchTimeoutMs, async (signal) => {
      const answer = await fetch(`${settings.url}?userId=${encodeURIComponent(userId ?? '')}`, {
        headers: { 'X-Api-Key': settings.apiKey },
        signal,
      });
      if (!answer.ok) throw new Error(`The experiment service answered with status ${answer.status}`);
      return (await answer.json()) as { variants?: Record<string, Variant> };
    });
    // Somebody else may have signed in meanwhile; their variants are on the way.
    if (userId === settings.getUserId()) variants = fetched.variants ?? {};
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
