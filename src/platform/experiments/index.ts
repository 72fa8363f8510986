import { inTime } from '#/utils/inTime';

export interface Variant {
  value?: string;
  payload?: unknown;
}

export interface ExperimentSettings {
  url: string;
  apiKey: string;
  fetchTimeoutMs: number;
  getUser: () => { userId?: string; deviceId: string };
  trackExposure: (flag: string, variant: string) => void;
}

type Answer = Record<string, { key?: string; payload?: unknown }>;

/** A client of Amplitude's experiments: it keeps the variants of the current user. */
export function createExperimentClient({
  url,
  apiKey,
  fetchTimeoutMs,
  getUser,
  trackExposure,
}: ExperimentSettings) {
  let variants: Record<string, Variant> = {};
  const exposed = new Set<string>();

  const fetchVariants = async () => {
    const { userId, deviceId } = getUser();
    const query = new URLSearchParams({ ...(userId && { user_id: userId }), device_id: deviceId });
    const fetched = await inTime(fetchTimeoutMs, async (signal) => {
      const answer = await fetch(`${url}?${query.toString()}`, {
        headers: { Authorization: `Api-Key ${apiKey}` },
        signal,
      });
      if (!answer.ok) throw new Error(`The experiment service answered with status ${answer.status}`);
      return (await answer.json()) as Answer;
    });
    // Somebody else may have signed in in the meantime; their variants are being loaded.
    if (userId !== getUser().userId) return;
    variants = Object.fromEntries(
      Object.entries(fetched).map(([flag, { key, payload }]) => [flag, { value: key, payload }]),
    );
  };

  return {
    fetch: fetchVariants,
    /** Reading a variant exposes the user to it, which is reported once per variant. */
    variant(flag: string, fallback: string): Variant {
      const variant = variants[flag] ?? { value: fallback };
      const exposure = `${getUser().userId}:${flag}:${variant.value}`;
      if (variants[flag] && !exposed.has(exposure)) {
        exposed.add(exposure);
        trackExposure(flag, variant.value ?? '');
      }
      return variant;
    },
  };
}
