import { render } from '@testing-library/react';

import { OBText } from './OBText';

jest.mock('#/localization/translator', () => ({ translator: { locale: 'tr' } }));

it('a Turkish phone gets English capitals', () => {
  const { container } = render(
    <>
      <OBText transform="uppercase">Continue</OBText>
      <OBText transform="lowercase">{'I'} know</OBText>
      <OBText>Invite</OBText>
    </>,
  );
  expect(container.textContent).toBe('CONTINUEi knowInvite');
});
