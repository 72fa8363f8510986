import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { GeneralErrorPlaceholder } from '#/components/placeholders/GeneralErrorPlaceholder';
import { LoggerService } from '#/core/logger/LoggerService';
import { getTranslation } from '#/localization/translator';

interface Props extends PropsWithChildren {
  onRetry(): void;
}

/** Keeps a screen that fails, or whose code can't be loaded, from taking the others with it. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    LoggerService.error('[Navigation] A screen failed', { error });
  }

  private retry = () => {
    this.props.onRetry();
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.screen}>
        <GeneralErrorPlaceholder title={getTranslation('common.errors.sorry')} onRetry={this.retry} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center' } });
