const { appendFileSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { withAppBuildGradle, withDangerousMod } = require('expo/config-plugins')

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

const withGradle = (config, script) =>
  withAppBuildGradle(config, project => {
    if (!project.modResults.contents.includes(script)) project.modResults.contents += script
    return project
  })

/** Signs Android's releases with the upload key that the environment names. */
const withUploadKey = config => withGradle(config, signing)

const withFolder = (config, platform, change) =>
  withDangerousMod(config, [
    platform,
    project => {
      change(project.modRequest.platformProjectRoot)
      return project
    },
  ])

/** Within single quotes a shell takes every other letter as it stands. */
const quoted = text => `'${text.replaceAll("'", "'\\''")}'`

const ownNode = `
def ownNode = ['node', '--require', "$rootDir/environment.js".toString()]
react.nodeExecutableAndArgs.set(ownNode)
project(':expo-constants').ext.react = [nodeExecutableAndArgs: ownNode]
`

/**
 * Every build reads app.config.js anew, and Xcode and Android Studio know nothing of the command that made the
 * project: so it keeps these variables itself.
 */
function withVariables(config, variables) {
  const lines = Object.entries(variables).map(([name, value]) => `export ${name}=${quoted(value)}\n`)
  const script = `Object.assign(process.env, ${JSON.stringify(variables)})\n`
  withFolder(config, 'ios', folder => appendFileSync(join(folder, '.xcode.env'), `\n${lines.join('')}`))
  withFolder(config, 'android', folder => writeFileSync(join(folder, 'environment.js'), script))
  return withGradle(config, ownNode)
}

module.exports = { buildNumberOf, uploadKeySettings, withUploadKey, withVariables }
