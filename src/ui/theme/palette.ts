/** Colours that stay the same in both appearance modes. */
export const Palette = {
  primary: { _50: '#8659FF', _40: '#FF7759', _10: '#C0A8FF' },
  alert: { _50: '#E43D3D' },
  base: {
    _100: '#191919',
    _90: '#303030',
    _80: '#474747',
    _70: '#5E5E5E',
    _60: '#757575',
    _50: '#8C8C8C',
    _40: '#A3A3A3',
    _30: '#BABABA',
    _20: '#D1D1D1',
    _10: '#E8E8E8',
    _0: '#FFFFFF',
  },
  skeleton: { background: '#333333', highlight: '#474747' },
  pink: { _10: '#FFE4EE', _30: '#FFBED7', _50: '#FF88B1', _70: '#FF5A98', _100: '#FF2E7F' },
  success: { _50: '#1FBA38' },
  bg: { pink: '#FFF4F8', gray: '#F3F3F2', stroke: '#F8F8F8' },
} as const;
