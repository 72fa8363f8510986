import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useIsShown } from '#/hooks/state/useIsShown';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useToast } from '#/hooks/toast/useToast';
import { rememberPlace } from '#/navigation/rememberPlace';
import type { ShareContent } from '#/navigation/routes';
import { copyText } from '#/platform/clipboard';
import { share, shareTo, type DirectContent, type ShareResult, type ShareTarget } from '#/platform/share';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { dropUndefined } from '#/utils/dropUndefined';
import { failureText } from '#/utils/failureText';
import { toShareDestination } from './iosActivityMap';
import { canMakeLinks, makeContentLink } from './makeContentLink';

type Content = ShareContent | null | undefined;

const isLinkAlone = (text: string, link: string) => text === link;

/**
 * Makes a link to the content on screen, and hands it to other apps. Each share resolves to whether it
 * happened.
 */
export function useGenerateAndShareLink(
  content?: Content,
  backgroundImage?: string,
  buildShareText: (link: string) => string = (link) => link,
) {
  const { t } = useLocalization();
  const { showToast } = useToast();
  const { showToast: showBlurToast } = useBlurToast();
  const [generatedLink, setGeneratedLink] = useState<string | null>(null);
  const [pending, setPending] = useState(0);
  /** One link for each content, also while it is still being made. */
  const links = useRef(new Map<string, Promise<string>>());

  /** Several presses may wait for the link. */
  const { run: openAlone } = useBusy();
  const { run: copyAlone } = useBusy();
  const isShown = useIsShown();

  const makeLink = async ({ contentVariant, deeplinkGenerationData, deeplinkShareData }: ShareContent) => {
    if (!canMakeLinks) throw new Error(t('share.noLinks'));
    setPending((count) => count + 1);
    try {
      const campaign = `content_share_${contentVariant}`;
      const link = await makeContentLink({
        type: contentVariant,
        generationData: { ...deeplinkGenerationData, campaign },
        shareData: deeplinkShareData,
      });
      setGeneratedLink(link);
      return link;
    } catch (error) {
      LoggerService.warn("Can't generate a link", { error });
      throw new Error("Can't create a link", { cause: error });
    } finally {
      setPending((count) => count - 1);
    }
  };

  const generateLinkOnce = (wanted: ShareContent) => {
    const key = JSON.stringify([
      wanted.contentVariant,
      wanted.deeplinkGenerationData,
      wanted.deeplinkShareData,
    ]);
    const known = links.current.get(key);
    if (known) return known;
    const link = makeLink(wanted);
    links.current.set(key, link);
    link.catch(() => links.current.delete(key));
    return link;
  };

  const report = (channel: string, more?: object) => {
    if (!content) return;
    const properties = {
      shared_object: content.contentVariant,
      profile_id: content.deeplinkGenerationData.publicProfileId,
      channel,
      ...more,
    };
    Analytics.trackEvent(AnalyticsEvent.SHARED_EXTERNALLY, dropUndefined(properties));
  };

  /** Without content nothing is shared; a failure is reported, and rejects with `false`. */
  const attempt = async (wanted: Content, run: (wanted: ShareContent) => Promise<boolean>) => {
    if (!wanted) return false;
    const session = currentSession();
    try {
      return await run(wanted);
    } catch (error) {
      if (isCurrentSession(session)) {
        showToast({
          title: failureText(error) ?? t('common.errors.tryAgain'),
          autodismiss: true,
        });
      }
      // oxlint-disable-next-line no-throw-literal -- callers only learn that nothing was shared
      throw false;
    }
  };

  /** Nothing for whoever does something else by then, also on the same screen. */
  const awaitLink = async (wanted: ShareContent) => {
    const isStillThere = rememberPlace();
    const link = await generateLinkOnce(wanted);
    return isStillThere() && isShown() ? link : undefined;
  };

  const sendLinkTo = (target: ShareTarget) => () =>
    attempt(content, async (wanted) => {
      const link = await awaitLink(wanted);
      if (!link) return false;
      await shareTo(target, { text: buildShareText(link) });
      report(target);
      return true;
    });

  const openSheet = async (
    request: Parameters<typeof share>[0],
    onResult?: (result: ShareResult) => void,
  ) => {
    const result = await openAlone(() => share(request));
    if (!result) return false;
    report('native_share', {
      did_share: result.didShare,
      share_destination: toShareDestination(result.destination),
    });
    onResult?.(result);
    return true;
  };

  return {
    generatedLink,
    generatingLink: pending > 0,
    shareOnInstagram: sendLinkTo('instagram'),
    shareOnMessages: sendLinkTo('messages'),
    shareOnWhatsapp: sendLinkTo('whatsapp'),
    shareOnSnapchat: sendLinkTo('snapchat'),
    shareOnX: sendLinkTo('x'),
    copyLink: (other?: ShareContent) =>
      attempt(other ?? content, async (wanted) => {
        const isCopied = await copyAlone(() => copyText(generateLinkOnce(wanted).then(buildShareText)));
        if (isCopied === undefined) return false;
        if (!isCopied) throw new Error(t('common.errors.tryAgain'));
        showBlurToast({ title: t('share.linkCopied') });
        report('copy_link');
        return true;
      }),
    shareOnInstagramStory: (options: DirectContent = {}) =>
      attempt(content, async () => {
        const picture = options.picture ?? backgroundImage;
        if (!picture) return false;
        await shareTo('instagramStories', { ...options, picture });
        report('instagramStories');
        return true;
      }),
    shareLinkUsingNativeSheet: (onResult?: (result: ShareResult) => void) =>
      attempt(content, async (wanted) => {
        const { shareTitle: title, shareDescription } = wanted.deeplinkShareData;
        const link = await awaitLink(wanted);
        if (!link) return false;
        const text = buildShareText(link);
        const words = isLinkAlone(text, link) ? { url: link, message: shareDescription } : { message: text };
        return openSheet({ title, ...words }, onResult);
      }),
    shareImageUsingNativeSheet: () =>
      attempt(content, async ({ deeplinkShareData: { shareTitle: title } }) =>
        backgroundImage ? openSheet({ title, url: backgroundImage, message: '' }) : false,
      ),
    generateLinkOnce,
  };
}

/** The same, with the link made as soon as there is content and a connection. */
export function useAutoGenerateAndShareLink(...input: Parameters<typeof useGenerateAndShareLink>) {
  const sharing = useGenerateAndShareLink(...input);
  const [content] = input;
  const key = content && JSON.stringify([content.contentVariant, content.deeplinkGenerationData]);
  // Failures are only reported when somebody shares, which tries again.
  const generate = useEffectEvent(() => {
    if (content) sharing.generateLinkOnce(content).catch(() => {});
  });
  const { isOfflineMode } = useOfflineMode();
  useEffect(() => {
    if (!isOfflineMode) generate();
  }, [key, isOfflineMode]);
  return sharing;
}
