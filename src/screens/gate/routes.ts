/*
 * Registers the screens of the gate area for parents and staff. The first half adds each route's
 * parameters to the app's route types, and the second maps the same names to functions that import
 * the screen on demand. A route is therefore entered in both halves under one name. Routes that
 * take parameters come as an object with a loader and sample parameters; the others are a bare
 * loader.
 */
import type { Area } from '@/app/routes'
import type { PreviewParameters } from '@/components/files/PreviewImageScreen'
import type { Id } from '@/store/records'
import type { Camera, CCTVPlan } from './cameras/records'

/**
 * Merges into the Areas interface of the app's routes instead of replacing it, so screens can type
 * their props by route name.
 */
declare module '@/app/routes' {
  interface Areas {
    gate: {
      parent: {
        ListCCTV: undefined
        GatePassStudent: undefined
        RequestGatePass: undefined
        ExamParent: undefined
        PreviewImageGatePassSchool: PreviewParameters
      }
      staff: {
        CCTVList: undefined
        CameraSetup: { data?: Camera } | undefined
        /**
         * Has no undefined alternative, so the route can't be opened without a class and a
         * section.
         */
        AssignedList: { class_id: Id; section_id: Id }
        AssignCCTV: undefined
        Access: undefined
        Subscriptions: undefined
        AddSubscription: { data?: CCTVPlan } | undefined
        VisitorRegistor: undefined
        /**
         * An id means editing that visitor; without parameters the screen takes a new one.
         */
        AddVisitor: { id: Id } | undefined
        GatePassSchool: undefined
        GenerateGatePassSchool: undefined
        PreviewImageGatePassSchool: PreviewParameters
      }
    }
  }
}

/**
 * Shared by both roles, which use the same route name and parameter type.
 */
const preview = {
  load: () => import('@/components/files/PreviewImageScreen').then(file => file.PreviewImageScreen),
  example: { imageUrl: '/files/person/5001.png' },
}

export const area: Area<'gate'> = {
  parent: {
    PreviewImageGatePassSchool: preview,
    ListCCTV: () => import('./family/ListCCTV').then(file => file.ListCCTV),
    GatePassStudent: () => import('./family/GatePassParent').then(file => file.GatePassParent),
    RequestGatePass: () => import('./family/RequestGatePass').then(file => file.RequestGatePass),
    // Navigation uses the key ExamParent, while the module exports ExamManagment, so the two names
    // change separately.
    ExamParent: () => import('./family/ExamManagment').then(file => file.ExamManagment),
  },
  staff: {
    PreviewImageGatePassSchool: preview,
    CCTVList: () => import('./cameras/CCTVList').then(file => file.CCTVList),
    CameraSetup: {
      load: () => import('./cameras/CameraSetup').then(file => file.CameraSetup),
      example: { data: { id: 2, srNo: 2, name: 'Play area', url: 'rtsp://192.0.2.11/live' } },
    },
    AssignedList: {
      load: () => import('./cameras/AssignedList').then(file => file.AssignedList),
      example: { class_id: 6, section_id: 61 },
    },
    AssignCCTV: () => import('./cameras/AssignCCTV').then(file => file.AssignCCTV),
    Access: () => import('./cameras/Access').then(file => file.Access),
    Subscriptions: () => import('./cameras/Subscriptions').then(file => file.Subscriptions),
    AddSubscription: {
      load: () => import('./cameras/AddSubscription').then(file => file.AddSubscription),
      example: { data: { id: 2, name: 'Quarterly', rate: '799', days: '90' } },
    },
    VisitorRegistor: () => import('./visitors/VisitorRegistor').then(file => file.VisitorRegistor),
    AddVisitor: {
      load: () => import('./visitors/AddVisitor').then(file => file.AddVisitor),
      example: { id: 2 },
    },
    GatePassSchool: () => import('./passes/GatePassSchool').then(file => file.GatePassSchool),
    GenerateGatePassSchool: () =>
      import('./passes/GenerateGatePassSchool').then(file => file.GenerateGatePassSchool),
  },
}
