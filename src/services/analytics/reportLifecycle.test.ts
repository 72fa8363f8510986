import { DeviceStorage } from '#/core/storage/stores';
import { appInfo } from '#/platform/app-info';
import { away } from '#/platform/app-state/awayStandIn';
import { reportLifecycle } from './reportLifecycle';

function start(version: string) {
  appInfo.version = version;
  const events: [string, object][] = [];
  reportLifecycle((event, properties) => events.push([event, properties]));
  return events;
}

test('the first start, the start of another version and every return are told apart', () => {
  DeviceStorage.clearAll();
  expect(start('1.0.0').map(([event]) => event)).toEqual(['Application Installed', 'Application Opened']);
  expect(start('1.0.0').map(([event]) => event)).toEqual(['Application Opened']);

  const events = start('1.1.0');
  expect(events[0]).toEqual([
    'Application Updated',
    expect.objectContaining({ version: '1.1.0', previous_version: '1.0.0' }),
  ]);

  away.set(true);
  away.set(false);
  expect(events.slice(2)).toEqual([
    ['Application Backgrounded', {}],
    ['Application Opened', expect.objectContaining({ from_background: true })],
  ]);
});
