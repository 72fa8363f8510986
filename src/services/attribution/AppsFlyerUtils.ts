type Parameters = Record<string, unknown>;

export interface LinkParameters {
  referral?: string;
  itemId?: number;
  itemReleaseId?: number;
  publicProfileId?: number;
  campaign?: string;
  chatChannelId?: string;
  feedPostId?: number;
  quizSubjectId?: number;
}

const PREFIX = 'deep_link_sub';

/** What the numbered parameters of an attribution link mean. */
export const AppsFlyerUtils = {
  clearHttpsFromUrl: (text: string) => text.replace(/^([a-z][a-z0-9+.-]*:)?\/\//i, '').replace(/\/$/, ''),

  extractSubs(data: Parameters): Parameters {
    const subs = Object.fromEntries(
      Object.entries(data).filter(([key, value]) => key.startsWith(PREFIX) && value),
    );
    if (!subs[`${PREFIX}2`] && data.itemReleaseId) subs[`${PREFIX}2`] = data.itemReleaseId;
    return subs;
  },

  translateSubs(data: Parameters): LinkParameters {
    const subs = AppsFlyerUtils.extractSubs(data);
    const text = (place: number) => subs[PREFIX + place] as string | undefined;
    const number = (place: number) => (text(place) === undefined ? undefined : Number(text(place)));
    return {
      referral: text(1),
      itemId: number(7),
      itemReleaseId: number(2),
      publicProfileId: number(3),
      campaign: text(4),
      chatChannelId: text(5),
      feedPostId: number(8),
      quizSubjectId: number(6),
    };
  },
};
