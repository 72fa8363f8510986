/*
 * Opens the platform's dialogs one at a time and prints what each gives back. A table maps a name
 * to a function that opens the dialog and returns a promise; the component makes a button of each
 * entry, and the settled value ends up as text above the buttons.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { OBText } from '#/components/text/OBText';
import { pickDate } from '#/platform/date-picker';
import { actionSheet, alert, prompt } from '#/platform/dialogs';
import { showSystemToast } from '#/platform/system-toast';

/**
 * The key serves as button label and React key. The values are functions so that nothing opens
 * before a press. Indexes count from 0 in the options: 3 is Cancel and 2 is Delete, so reordering
 * the options means changing both.
 */
const DIALOGS: Record<string, () => Promise<unknown>> = {
  Alert: () =>
    alert({
      title: 'Leave the chat?',
      message: 'You can come back whenever you want.',
      buttons: [
        { text: 'Leave', style: 'destructive' },
        { text: 'Stay', style: 'cancel' },
      ],
    }),
  Prompt: () => prompt({ title: 'Name this wall' }),
  'Action sheet': () =>
    actionSheet({
      title: 'This post',
      options: ['Share', 'Pin', 'Delete', 'Cancel'],
      cancelIndex: 3,
      destructiveIndexes: [2],
    }),
  // Months count from 0 in Date: the picker starts at 17 May 1999 and may go from 1 January 1920
  // to 1 January 2020.
  Date: () =>
    pickDate({
      value: new Date(1999, 4, 17),
      minimum: new Date(1920, 0, 1),
      maximum: new Date(2020, 0, 1),
    }),
  'System toast': async () => showSystemToast('Copied', { duration: 'short' }),
};

export function Dialogs() {
  // Answers differ in type, so they go through String before they are kept; a dialog that resolves
  // with nothing shows as "undefined".
  const [answer, setAnswer] = useState('none yet');
  return (
    <View style={{ gap: 12, alignItems: 'flex-start' }}>
      <OBText>Answer: {answer}</OBText>
      {Object.entries(DIALOGS).map(([name, ask]) => (
        <ObluneMonoButton
          key={name}
          colorVariant="secondary"
          label={name}
          onPress={() => void ask().then((given) => setAnswer(String(given)))}
        />
      ))}
    </View>
  );
}
