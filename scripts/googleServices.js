const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')

/**
 * Firebase ends a build, or the app at its start, when its settings are missing. Without the school's own ones
 * the app gets settings of the right form that lead nowhere: everything runs, only push messages never come.
 */
function placeholders(applicationId) {
  const folder = join('.expo', 'firebase', applicationId)
  const android = join(folder, 'google-services.json')
  const ios = join(folder, 'GoogleService-Info.plist')
  const key = `AIza${'0'.repeat(35)}`
  const sender = '1'.repeat(12)
  const appId = system => `1:${sender}:${system}:${'0'.repeat(16)}`

  mkdirSync(folder, { recursive: true })
  writeFileSync(
    android,
    JSON.stringify({
      project_info: { project_number: sender, project_id: 'no-project', storage_bucket: 'no-project' },
      client: [
        {
          client_info: {
            mobilesdk_app_id: appId('android'),
            android_client_info: { package_name: applicationId },
          },
          oauth_client: [],
          api_key: [{ current_key: key }],
          services: { appinvite_service: { other_platform_oauth_client: [] } },
        },
      ],
      configuration_version: '1',
    }),
  )
  const entries = {
    API_KEY: key,
    BUNDLE_ID: applicationId,
    GCM_SENDER_ID: sender,
    GOOGLE_APP_ID: appId('ios'),
    PLIST_VERSION: '1',
    PROJECT_ID: 'no-project',
  }
  writeFileSync(
    ios,
    `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict>
${Object.entries(entries)
  .map(([name, value]) => `<key>${name}</key><string>${value}</string>`)
  .join('\n')}
</dict></plist>
`,
  )
  return { android: `./${android}`, ios: `./${ios}` }
}

module.exports = { placeholders }
