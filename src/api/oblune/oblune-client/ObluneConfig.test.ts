it.each([
  ['prod', 'https://own'],
  ['dev', 'https://other'],
])('a build for %s talks to %s', (ENVIRONMENT, baseURL) => {
  jest.isolateModules(() => {
    const constants = jest.requireActual('#/core/settings/buildConstants');
    jest.doMock('#/core/settings/buildConstants', () => ({
      ...constants,
      ENVIRONMENT,
      OBLUNE_API_HOST: 'https://own',
    }));
    const { ObluneConfig } = require('./ObluneConfig') as typeof import('./ObluneConfig');
    ObluneConfig.setDynamicBaseURL('https://other');
    expect(ObluneConfig.baseURL).toBe(baseURL);
  });
});
