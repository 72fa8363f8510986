import { DialogFrame, useClosing } from './DialogFrame';
import { DialogRow, DialogText } from './DialogParts';
import type { AlertRequest } from './dialogQueue';

export function AlertDialog({ request }: { request: AlertRequest }) {
  const { title, message, buttons = [{ text: 'OK' }] } = request.options;
  const { isOpen, close } = useClosing(request.close);
  const answers = buttons.map((button, index) => ({ ...button, index }));
  // The way out stands at the same place in every dialog, whatever else is asked.
  const inOrder = [false, true].flatMap((isWayOut) =>
    answers.filter(({ style }) => (style === 'cancel') === isWayOut),
  );
  const hasPreferred = buttons.some(({ isPreferred }) => isPreferred);
  return (
    <DialogFrame isOpen={isOpen} label={title} placement="middle" onBack={() => close(null)}>
      <DialogText title={title} message={message} />
      {inOrder.map(({ text, style, isPreferred, index }) => (
        <DialogRow
          key={index}
          text={text}
          look={isPreferred ? 'default' : style}
          isChoice={hasPreferred && !isPreferred}
          hasLine
          onPress={() => close(index)}
        />
      ))}
    </DialogFrame>
  );
}
