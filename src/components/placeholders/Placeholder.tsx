import { createContext, useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { Icon, type IconName } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { KEEPS_FOCUS } from '#/platform/keyboard';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { MoonRecord } from './MoonRecord';

/** The room that a placeholder fills: a whole screen, a list below its title, or one section of a page. */
export type PlaceholderSize = 'screen' | 'list' | 'section';

/** Lists and sections set it for what stands in them. */
export const PlaceholderSizeContext = createContext<PlaceholderSize>('screen');

export interface PlaceholderProps extends Pick<ViewProps, 'role'> {
  title: string;
  subtitle?: string;
  /** What is missing here, drawn or as an emoji. */
  glyph?: IconName;
  emoji?: string;
  action?: { label: string; hint?: string; onPress(): unknown };
  onRetry?(): unknown;
  /** It didn't load, which is not the same as being empty. */
  isFailed?: boolean;
  size?: PlaceholderSize;
}

/** Stands where a screen, a list or a section has nothing to show. */
export function Placeholder({ role, size, ...props }: PlaceholderProps) {
  const ownSize = useContext(PlaceholderSizeContext);
  const Layout = (size ?? ownSize) === 'section' ? Section : Column;
  return <Layout {...props} role={role} size={size ?? ownSize} />;
}

function Column({ title, subtitle, glyph, emoji, isFailed, role, size, ...buttons }: PlaceholderProps) {
  const isScreen = size === 'screen';
  return (
    <Appearing style={[styles.column, isScreen ? styles.screen : styles.list]}>
      <MoonRecord size={isScreen ? 120 : 72} isLit={isFailed} glyph={glyph} emoji={emoji} />
      <ReadOut role={role} style={isScreen ? styles.screenTexts : styles.listTexts}>
        <OBText variant={isScreen ? '20BoldParagraph' : '16BoldParagraph'} align="center">
          {title}
        </OBText>
        {!!subtitle && (
          <OBText variant="14RegularParagraph" color={Color.WHITE_50} align="center">
            {subtitle}
          </OBText>
        )}
      </ReadOut>
      <Buttons {...buttons} />
    </Appearing>
  );
}

function Section({ title, subtitle, glyph, emoji, isFailed, role, ...buttons }: PlaceholderProps) {
  return (
    <Appearing style={styles.section}>
      {isFailed ? (
        <MoonRecord size={40} isLit />
      ) : (
        <View style={styles.disc}>
          {glyph && <Icon name={glyph} size={20} />}
          {!!emoji && <OBText variant="16RegularParagraph">{emoji}</OBText>}
        </View>
      )}
      <ReadOut role={role} style={styles.sectionTexts}>
        <OBText variant="14BoldParagraph">{title}</OBText>
        {!!subtitle && !isFailed && (
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {subtitle}
          </OBText>
        )}
      </ReadOut>
      <Buttons {...buttons} isSmall />
    </Appearing>
  );
}

function Buttons({
  action,
  onRetry,
  isSmall,
}: Pick<PlaceholderProps, 'action' | 'onRetry'> & { isSmall?: boolean }) {
  const { t } = useLocalization();
  const { isBusy, run } = useBusy();
  const size = isSmall ? 'small' : 'medium';
  return (
    <>
      {action && (
        <ObluneMonoButton
          size={size}
          label={action.label}
          accessibilityHint={action.hint}
          onPress={() => void action.onPress()}
        />
      )}
      {onRetry && (
        <ObluneMonoButton
          {...KEEPS_FOCUS}
          size={size}
          colorVariant="secondary"
          label={t('common.tryAgain')}
          isLoading={isBusy}
          onPress={() => void run(async () => onRetry())}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: 24 },
  screen: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 24,
    paddingVertical: 40,
  },
  list: { gap: 16, paddingTop: 60, paddingBottom: 40 },
  screenTexts: { gap: 8, maxWidth: 280 },
  listTexts: { gap: 4, maxWidth: 280 },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    padding: 12,
    paddingRight: 16,
    borderRadius: 16,
    backgroundColor: Color.WHITE_5,
  },
  sectionTexts: { flex: 1, gap: 4 },
  disc: { ...disc(40), backgroundColor: Color.WHITE_10 },
});
