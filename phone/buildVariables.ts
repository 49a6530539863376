const { STATION, VERSION_CODE, DATA_SOURCE } = process.env

/** All environment variables that a build reads. An empty variable counts as unset. */
export const buildVariables = {
  STATION: STATION || 'demo',
  VERSION_CODE: VERSION_CODE || '1',
  DATA_SOURCE: DATA_SOURCE || '',
}
