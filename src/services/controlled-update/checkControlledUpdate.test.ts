import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { appInfo } from '#/platform/app-info';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { ControlledUpdateAtom, RecommendedUpdateAtom } from '#/states/ControlledUpdate/controlledUpdateAtoms';
import { checkControlledUpdate } from './checkControlledUpdate';
import { ControlledUpdateUtils } from './ControlledUpdateUtils';

const minimums = jest.spyOn(remoteConfigService, 'getJsonValue');
const NONE = { updateRequired: false, updateRecommended: false };
const REQUIRED = { updateRequired: true, updateRecommended: false };
const RECOMMENDED = { updateRequired: false, updateRecommended: true };

beforeAll(() => {
  appInfo.version = '1.2.0';
});

test.each<[unknown, object]>([
  [{ minSupported: '1.1.0', minRecommended: '1.2.0' }, NONE],
  [{ minSupported: '1.1.0', minRecommended: ' v1.2.1 ' }, RECOMMENDED],
  [{ minSupported: '1.3.0', minRecommended: '1.4.0' }, REQUIRED],
  [{ minSupported: '1.2.0-beta.1', minRecommended: '1.2.0' }, NONE],
  [{ minSupported: '1.3', minRecommended: '1.3.0.1' }, NONE],
  [{ minSupported: 2, minRecommended: '2.0.0' }, NONE],
  [{ minSupported: '2.0.0' }, NONE],
  [{}, NONE],
  [['minSupported', 'minRecommended'], NONE],
  [undefined, NONE],
])('%j asks for %j', async (value, decision) => {
  minimums.mockResolvedValue(value);
  await checkControlledUpdate();
  expect(AppAtomStore.get(ControlledUpdateAtom)).toEqual(decision);
});

test('nobody is sent to a version that the store does not offer', () => {
  const isAsked = (controlledVersion: string) =>
    ControlledUpdateUtils.shouldTriggerControlledUpdate({
      controlledVersion,
      storeVersion: '1.2.5',
      deviceVersion: '1.2.0',
    });
  expect([isAsked('1.3.0'), isAsked('1.2.5')]).toEqual([false, true]);
});

test('a closed banner stays closed until another version is recommended', async () => {
  const recommend = async (minRecommended: string) => {
    minimums.mockResolvedValue({ minSupported: '1.0.0', minRecommended });
    await checkControlledUpdate();
    return AppAtomStore.get(RecommendedUpdateAtom)?.ignored;
  };
  await recommend('1.4.0');
  AppAtomStore.set(RecommendedUpdateAtom, { version: '1.4.0', ignored: true });
  expect([await recommend('1.4.0'), await recommend('1.5.0')]).toEqual([true, false]);
});
