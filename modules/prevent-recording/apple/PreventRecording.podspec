Pod::Spec.new do |s|
  s.name = 'PreventRecording'
  s.version = '1.0.0'
  s.summary = 'Tells whether the screen is being recorded or mirrored.'
  s.author = ''
  s.homepage = 'https://docs.expo.dev/modules/'
  s.platforms = { :ios => '16.4' }
  s.source = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '*.swift'
end
