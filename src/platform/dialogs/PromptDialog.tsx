import { useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { DialogFrame, useClosing } from './DialogFrame';
import { DialogRow, DialogText } from './DialogParts';
import type { PromptRequest } from './dialogQueue';

export function PromptDialog({ request }: { request: PromptRequest }) {
  const { title, message } = request.options;
  const [text, setText] = useState('');
  const field = useRef<TextInput>(null);
  const { isOpen, close } = useClosing(request.close);
  return (
    <DialogFrame
      isOpen={isOpen}
      label={title}
      placement="middle"
      onBack={() => close(null)}
      onShow={() => field.current?.focus()}
    >
      <DialogText title={title} message={message} />
      <TextInput
        ref={field}
        aria-label={title}
        value={text}
        cursorColor={Color.BLUE_LIGHT}
        style={styles.field}
        onChangeText={setText}
        onSubmitEditing={() => close(text)}
      />
      <DialogRow text="OK" hasLine onPress={() => close(text)} />
      <DialogRow text="Cancel" look="cancel" hasLine onPress={() => close(null)} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  field: {
    ...FontStyles['14BoldParagraph'],
    lineHeight: undefined,
    height: 48,
    marginHorizontal: 16,
    marginBottom: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Color.WHITE_40,
    borderRadius: 12,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: Color.WHITE_10,
    color: Color.WHITE_95_SOLID,
  },
});
