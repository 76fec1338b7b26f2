import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { rowsOf } from '@/components/blocks/pages'
import { RowCard } from '@/components/blocks/RowCard'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { type Reply, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import type { Choice, Id } from '@/store/records'
import { ListHead } from '../ListHead'
import { TickLine } from '../TickLine'
import { DesignationField } from './form/DesignationField'
import { type Holdings, type Module, type Section, ticked, treeOf } from './rightsTree'

const keyOf = ({ type, id }: Module) => `${type} ${id}`
const sectionOf = ({ type }: Module) => type

async function loadTree(designation_id: Id | null) {
  const reply: Reply<Section[]> & { rightsData?: Holdings } = await Services.viewStaffRightsAdmin({
    designation_id,
  })
  return { ...reply, data: treeOf(rowsOf(reply), reply.rightsData), page: 0 }
}

/** The rights of a designation. Its ticks can be tried out, but the service has no known way to take them. */
export function ManageRights({ navigation }: StaffScreen<'ManageRights'>) {
  const designations = useOptions<Choice>(Services.getDesignationListAdmin)
  const [designation, setDesignation] = useState<Id | null>(null)
  const tree = usePagedList<Module>(() => loadTree(designation), {
    key: designation,
    skip: designation === null,
    id: keyOf,
  })
  return (
    <Page>
      <Header isBack isRight rightIcon="checkSubmit" title="Rights" onBack={navigation.goBack} />
      <ListHead>
        <AppShadowView style={styles.designation}>
          <DesignationField options={designations} value={designation} onChange={setDesignation} />
        </AppShadowView>
        <TextBoxWithFilter hideFilter />
      </ListHead>
      {designation === null ? (
        <EmptyComponent />
      ) : (
        <PagedList
          list={tree}
          headingOf={sectionOf}
          renderRow={module => (
            <ModuleCard module={module} onChange={next => tree.change(keyOf(module), next)} />
          )}
        />
      )}
    </Page>
  )
}

const ModuleCard = ({ module, onChange }: { module: Module; onChange(module: Module): void }) => (
  <RowCard>
    <TickLine
      kind="heading"
      tone="school"
      text={module.name}
      checked={module.isSelected}
      onPress={() => onChange(ticked(module))}
    />
    {module.sub_module.map(sub => (
      <View key={sub.id} style={styles.sub}>
        <TickLine
          kind="name"
          text={sub.name}
          checked={sub.isSelected}
          onPress={() => onChange(ticked(module, sub))}
        />
        <View style={styles.codes}>
          {sub.actions.map(code => (
            <TickLine
              key={code.id}
              name={code.name || `Right ${code.id}`}
              text={code.name}
              checked={code.isSelected}
              style={styles.code}
              onPress={() => onChange(ticked(module, sub, code))}
            />
          ))}
        </View>
      </View>
    ))}
  </RowCard>
)

const styles = StyleSheet.create({
  designation: { padding: Space.large, borderRadius: Radius.card },
  sub: { paddingBottom: Space.small, borderTopWidth: 1, borderTopColor: Colors.lineColor },
  codes: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.small },
  code: {
    paddingHorizontal: Space.small,
    borderWidth: 1,
    borderColor: Colors.lineColor,
    borderRadius: Radius.small,
  },
})
