/*
 * Shows text fields, toggles and a sortable grid that can really be used. The search field, the
 * toggles and the grid are controlled: each hands its change to a setter here, and the next render
 * gives the new value back. The other fields keep their own text and only start from a default
 * value.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AuthFormTextInput } from '#/components/auth-form/AuthFormTextInput';
import { Icon } from '#/components/icons/Icon';
import { CancelableTextInput } from '#/components/inputs/CancelableTextInput';
import { SecureTextInput } from '#/components/inputs/SecureTextInput';
import { TextInput } from '#/components/inputs/TextInput';
import { Toggle } from '#/components/inputs/Toggle';
import { SortableGrid } from '#/components/sortable-grid/SortableGrid';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';

export function Inputs() {
  // Starts filled, so that the clearable field has something to clear.
  const [search, setSearch] = useState('harbour');
  // One value drives two toggles in opposite directions. It starts true, so the first is on and
  // the second off; switching the second on passes true, which is stored as false and turns the
  // first off.
  const [isOn, setIsOn] = useState(true);
  // The order of this array is the order in the grid, and onDragEnd replaces it with the dragged
  // one. Without that the grid would be handed the old order again. The song text is also the key,
  // so titles must differ.
  const [songs, setSongs] = useState([
    'Harbour Lights',
    'Last Ferry',
    'Turn the Tide',
    'Slow Moon',
    'Coral',
    'Dusk',
  ]);
  return (
    <View style={{ gap: SPACING_VERTICAL[24] }}>
      <TextInput label="Name" placeholder="Amara Diop" returnKeyType="next" />
      <AuthFormTextInput label="Handle" defaultValue="amara" error="This handle is taken" />
      <SecureTextInput label="Password" defaultValue="secret-moon" />
      <TextInput label="About me" multiline defaultValue={'Records, ferries\nand the tide.'} />
      <CancelableTextInput
        placeholder="Search"
        leadingIcon={<Icon name="search" size={20} color={Color.WHITE_95_SOLID} />}
        cancelLabel="Cancel"
        clearable
        value={search}
        onChangeText={setSearch}
      />
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <Toggle aria-label="Show my age" enabled={isOn} onToggle={setIsOn} />
        <Toggle aria-label="Show my friends" enabled={!isOn} onToggle={(next) => setIsOn(!next)} />
        <Toggle aria-label="Not yours to change" enabled disabled onToggle={() => {}} />
      </View>
      <SortableGrid
        columns={3}
        columnGap={8}
        rowGap={8}
        data={songs}
        keyExtractor={(song) => song}
        onDragEnd={({ data }) => setSongs(data)}
        renderItem={({ item }) => (
          <View
            style={{
              height: 72,
              borderRadius: 12,
              padding: 12,
              justifyContent: 'flex-end',
              backgroundColor: Color.WHITE_10_SOLID,
            }}
          >
            <OBText variant="12BoldParagraph">{item}</OBText>
          </View>
        )}
      />
    </View>
  );
}
