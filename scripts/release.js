const { withAppBuildGradle } = require('expo/config-plugins')

/** The stores take no build number twice, and none lower than the last: 1.4.2 is 1004002. */
function buildNumberOf(version) {
  if (!/^\d{1,3}\.\d{1,3}\.\d{1,3}$/.test(version))
    throw new Error(`The version "${version}" must be three numbers below 1000, such as 1.4.2.`)
  return version.split('.').reduce((number, part) => number * 1000 + Number(part), 0)
}

const uploadKeySettings = ['UPLOAD_KEYSTORE', 'UPLOAD_KEYSTORE_PASSWORD', 'UPLOAD_KEY_ALIAS']

// Gradle reads the passwords itself, so that they stand in no file and on no command line.
const signing = `
if (System.getenv('UPLOAD_KEYSTORE')) {
    android {
        signingConfigs {
            upload {
                storeFile file(System.getenv('UPLOAD_KEYSTORE'))
                storePassword System.getenv('UPLOAD_KEYSTORE_PASSWORD')
                keyAlias System.getenv('UPLOAD_KEY_ALIAS')
                keyPassword System.getenv('UPLOAD_KEY_PASSWORD') ?: System.getenv('UPLOAD_KEYSTORE_PASSWORD')
            }
        }
        buildTypes {
            release {
                signingConfig signingConfigs.upload
            }
        }
    }
}
`

/** Signs Android's releases with the upload key that the environment names. */
const withUploadKey = config =>
  withAppBuildGradle(config, project => {
    if (!project.modResults.contents.includes(signing)) project.modResults.contents += signing
    return project
  })

module.exports = { buildNumberOf, uploadKeySettings, withUploadKey }
