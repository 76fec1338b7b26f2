import { useEffect, useRef } from 'react'
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'
import { AlertWindow } from '@/components/base/topLayer'
import { Colors, inkOf } from '@/shared/colors'
import { w } from '@/shared/frame'
import { Radius } from '@/shared/space'

/** Covers the app while something runs that must not be disturbed. */
export function Preloader({ visible }: { visible: boolean }) {
  return visible ? <Wait /> : null
}

function Wait() {
  const size = useRef(new Animated.Value(0.8)).current
  useEffect(() => {
    Animated.spring(size, { toValue: 1, friction: 5, tension: 140, useNativeDriver }).start()
  }, [size])
  return (
    <AlertWindow onBack={() => {}}>
      <View style={styles.shade}>
        <Animated.View style={[styles.card, { transform: [{ scale: size }] }]}>
          <ActivityIndicator size="large" color={inkOf()} accessibilityLabel="Loading" />
        </Animated.View>
      </View>
    </AlertWindow>
  )
}

const side = Math.min(w(30), 120)
const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightVeil },
  card: {
    width: side,
    height: side,
    borderRadius: Radius.card,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
})
