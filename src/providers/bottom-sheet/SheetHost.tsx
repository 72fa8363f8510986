import { useState, type PropsWithChildren, type ReactNode } from 'react';

import { Coverable } from '#/components/sheets/Coverable';
import { SheetHostContext, type SheetHostMethods } from '#/hooks/sheets/SheetHostContext';

interface HostedSheet {
  key: string;
  sheet: ReactNode;
  isModal: boolean;
}

/**
 * Draws the modal sheets of the parts inside it. A sheet only sees the contexts above its host, so one host
 * wraps the navigator directly; a screen whose sheet other routes have to cover has its own.
 */
export function SheetHost({ children }: PropsWithChildren) {
  const [sheets, setSheets] = useState<HostedSheet[]>([]);
  const [methods] = useState<SheetHostMethods>(() => ({
    draw(key, sheet, isModal) {
      const entry = { key, sheet, isModal };
      setSheets((before) =>
        before.some((other) => other.key === key)
          ? before.map((other) => (other.key === key ? entry : other))
          : [...before, entry],
      );
    },
    remove(key) {
      setSheets((before) =>
        before.some((other) => other.key === key) ? before.filter((other) => other.key !== key) : before,
      );
    },
  }));
  const isCoveredFrom = (place: number) => sheets.slice(place).some(({ isModal }) => isModal);

  return (
    <SheetHostContext value={methods}>
      <Coverable isCovered={isCoveredFrom(0)}>{children}</Coverable>
      {sheets.map(({ key, sheet }, place) => (
        <Coverable key={key} isLayer isCovered={isCoveredFrom(place + 1)}>
          {sheet}
        </Coverable>
      ))}
    </SheetHostContext>
  );
}
