import {
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
  type Context,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import { Keyboard } from 'react-native';

import { Coverable } from '#/components/sheets/Coverable';
import { createSheetSession } from '#/hooks/sheets/createSheetSession';
import {
  MainBottomSheetContext,
  type BottomSheetMethods,
  type BottomSheetOptions,
} from '#/hooks/sheets/bottomSheetContexts';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { laterPart } from '#/platform/loading/laterPart';
import type { ProvidedSheetHandle } from './ProvidedSheet';

const ProvidedSheet = laterPart(() => import('./ProvidedSheet'));

interface BottomSheetProviderProps {
  Context?: Context<BottomSheetMethods>;
}

/** Owns one sheet, drawn above its children, which anything inside can open with its own content. */
export function BottomSheetProvider({
  Context = MainBottomSheetContext,
  children,
}: PropsWithChildren<BottomSheetProviderProps>) {
  const sheet = useRef<ProvidedSheetHandle>(null);
  const [session] = useState(() => createSheetSession<{ content: ReactNode; options: BottomSheetOptions }>());
  const shown = useSyncExternalStore(session.subscribe, session.current);
  const [methods] = useState<BottomSheetMethods>(() => ({
    openBottomSheet(content, options = {}) {
      Keyboard.dismiss();
      sheet.current?.translate({ amount: 0 });
      session.present({ content, options });
    },
    closeBottomSheet: session.close,
    expandBottomSheet: () => sheet.current?.expand(),
    translate: (shift) => sheet.current?.translate(shift),
  }));

  // It belongs to the user who opened it, whose session may be ended remotely.
  const profileId = useActiveProfileId();
  useEffect(() => {
    if (profileId !== undefined) return () => session.close();
  }, [profileId, session]);

  return (
    <Context value={methods}>
      <Coverable isCovered={!!shown && !shown.isClosing}>{children}</Coverable>
      {shown && (
        <ProvidedSheet
          key={shown.id}
          handle={sheet}
          content={shown.data.content}
          options={shown.data.options}
          isClosing={shown.isClosing}
          onRequestClose={session.choose}
          onClosed={session.settle}
        />
      )}
    </Context>
  );
}
