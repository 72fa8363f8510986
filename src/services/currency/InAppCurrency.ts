import { LoggerService } from '#/core/logger/LoggerService';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { RemoteConfigKeys } from '#/services/remote-config/RemoteConfigKeys';

interface Currency {
  symbolURL: string | null;
  /** The drawing at the address, as SVG source. */
  symbol: string | null;
  name: string | null;
}

/**
 * The name and icon of the app's currency, from remote configuration. Known values are kept when a later read
 * fails.
 */
class InAppCurrencySingleton {
  private static instance: InAppCurrencySingleton | undefined;

  prefetchedSymbol: string | null = null;
  symbolURL: string | null = null;
  name: string | null = null;

  static getInstance() {
    return (InAppCurrencySingleton.instance ??= new InAppCurrencySingleton());
  }

  private constructor() {
    void this.getAndSetCurrencyData();
  }

  get current(): Currency {
    return { symbolURL: this.symbolURL, symbol: this.prefetchedSymbol, name: this.name };
  }

  getAndSetCurrencyData = async (): Promise<Currency | null> => {
    try {
      const config = await remoteConfigService.getJsonValue<{ symbol?: unknown; name?: unknown } | null>(
        RemoteConfigKeys.Currency,
      );
      if (!config) return null;
      if (typeof config.symbol === 'string') {
        this.symbolURL = config.symbol;
        this.prefetchedSymbol = await this.prefetchSymbol(config.symbol);
      }
      if (typeof config.name === 'string') this.name = config.name;
      return this.current;
    } catch (error) {
      LoggerService.error('Error getting currency data.', { error });
      return null;
    }
  };

  async prefetchSymbol(url: string) {
    try {
      const response = await fetch(url, { cache: 'force-cache' });
      const isLocalFile = response.status === 0 && url.startsWith('file://');
      if (!response.ok && !isLocalFile) throw new Error(`${url} answered with status ${response.status}`);
      return await response.text();
    } catch (error) {
      LoggerService.error('Error prefetching symbol.', { error });
      return null;
    }
  }
}

export const InAppCurrency = InAppCurrencySingleton.getInstance();
