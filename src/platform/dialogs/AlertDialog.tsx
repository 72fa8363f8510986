import { DialogFrame, useClosing } from './DialogFrame';
import { DialogRow, DialogText } from './DialogParts';
import type { AlertRequest } from './dialogQueue';

export function AlertDialog({ request }: { request: AlertRequest }) {
  const { title, message, buttons = [{ text: 'OK' }] } = request.options;
  const { isOpen, close } = useClosing(request.close);
  return (
    <DialogFrame isOpen={isOpen} label={title} placement="middle" onBack={() => close(null)}>
      <DialogText title={title} message={message} />
      {buttons.map((button, index) => (
        <DialogRow key={index} text={button.text} look={button.style} hasLine onPress={() => close(index)} />
      ))}
    </DialogFrame>
  );
}
