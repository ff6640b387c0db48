/**
 * Texts that read the same in every language of the app, grouped by the feature that shows them.
 * Everything else belongs into `tables/`.
 */
export const fixedTexts = {
  names: {
    /** Stands for a person without a nickname in texts that creators wrote. */
    nickname: '유저',
    /** Stands for a character without a name. */
    characterName: '캐릭터',
  },
  chatList: {
    testInExistingRoom: '기존 채팅방에서 테스트할까요?',
    forYou: 'FOR YOU',
    mine: '我的',
  },
  consent: {
    title: '用户隐私保护指引',
    welcome: '欢迎您使用本应用，我们将按照本应用的',
    terms: '《用户协议》',
    service: '向您提供服务，并按照',
    privacy: '《隐私政策》',
    comma: '、',
    children: '《儿童隐私保护指引》',
    and: '和',
    dataSharing: '《第三方信息共享清单》',
    closing:
      '的规定收集和处理您的个人信息。为了更好地保障您的权益，请您在使用本应用前仔细阅读并充分理解上述协议，尤其是以粗体、粗体下划线标识的条款，应重点阅读。当您点击或勾选"同意"键时，表示您已并同意遵守上述协议的规定。\n如果您不同意上述任一协议的内容，可能导致我们的服务无法正常运行，或者无法达到正常运行的服务效果，您应立即停止访问/使用依据上述协议提供的服务。',
    reject: '拒绝',
    agree: '已阅读并同意',
  },
  leaving: {
    title: '即将退出',
    description: '不同意隐私政策将退出应用。',
    confirm: '确认退出',
    back: '返回',
  },
  blocked: {
    title: '账号已被限制',
    description: '您的账号已被限制使用。若有疑问或需要申诉，请联系客服处理。',
    contact: '联系客服',
  },
} as const;
