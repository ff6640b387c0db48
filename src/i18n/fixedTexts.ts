/**
 * Texts that read the same in every language of the app, grouped by the feature that shows them.
 * Everything else belongs into `tables/`.
 */
export const fixedTexts = {
  /** Why a text of the person was not taken. */
  refusals: {
    restrictedTime: '未成年模式下无法使用该功能',
    forbiddenWords: '您发送的内容中含有禁用词语。',
  },
  names: {
    /** Stands for a person without a nickname in texts that creators wrote. */
    nickname: '유저',
    /** Stands for a character without a name. */
    characterName: '캐릭터',
    /** Before the name of a creator. */
    by: 'by',
  },
  tabs: {
    profile: '我的',
  },
  permissions: {
    confirm: '确认',
    cancel: '取消',
    openSettings: '去设置',
    closed: {
      title: '权限已关闭',
      description: '去设置开启',
      optionalNote: '设置 > 权限',
    },
    RECORD_AUDIO: {
      title: '录音权限',
      description: '开启录音权限，以便使用语音相关功能',
      features: ['• 录制语音消息', '• 音频内容创作', '• 语音通话功能'],
      dataProcessing: '录音数据仅用于提供服务，不会进行其他用途的处理',
      optionalNote: '您可以随时在设置中撤销此权限，但可能影响语音相关功能的正常使用',
    },
    READ_MEDIA_IMAGES: {
      title: '图片访问权限',
      description: '开启图片访问权限，以便使用照片功能',
      features: ['• 选择照片分享', '• 访问相册图片', '• 设置头像背景'],
      dataProcessing: '仅读取您选择的图片，不会自动上传或处理其他照片',
      optionalNote: '您可以随时在设置中撤销此权限，但可能影响图片相关功能的正常使用',
    },
    READ_EXTERNAL_STORAGE: {
      title: '存储读取权限',
      description: '开启存储读取权限，以便访问您的文件',
      features: ['• 选择本地图片', '• 导入音频文件', '• 读取下载内容'],
      dataProcessing: '仅读取您选择的文件，不会自动上传或处理其他文件',
      optionalNote: '您可以随时在设置中撤销此权限，但可能影响文件相关功能的正常使用',
    },
    POST_NOTIFICATIONS: {
      title: '通知权限',
      description: '开启通知权限，及时获取重要消息提醒',
      features: ['• 接收消息通知', '• 获取系统提醒', '• 重要更新推送'],
      dataProcessing: '通知内容仅用于提醒您重要信息，不会进行其他用途的处理',
      optionalNote: '您可以随时在设置中撤销此权限，但可能无法及时收到重要消息',
    },
    CAMERA: {
      title: '相机权限',
      description: '开启相机权限，以便拍摄照片',
      features: ['• 拍摄头像照片', '• 实时拍照分享', '• 创建个人内容'],
      dataProcessing: '拍摄的照片仅用于您选择的用途，不会自动上传或处理',
      optionalNote: '您可以随时在设置中撤销此权限，但可能影响拍照相关功能的正常使用',
    },
  },
  personas: {
    agePlaceholder: '请输入您的年龄',
    jobPlaceholder: '请输入您的职业',
  },
  authoring: {
    namePlaceholder: '请输入角色的名字',
    description: '角色的经典台词',
    descriptionPlaceholder: '台词将展示在角色介绍页',
    backgroundStory: '故事',
    backgroundStoryPlaceholder:
      '写下与角色的专属故事吧～ \n灵感参考：\n你们的相遇场景；\n一起经历的难忘小事；\n这段关系的意义~',
    shownToAll: '将对外展示*',
    shownToOwner: '仅自己可见*',
    basicInfoPlaceholder: '请输入角色身世背景、身形外貌等信息',
    characteristicPlaceholder:
      "输入角色性格时包含这些内容，AI 更懂人设～\n\n1. 核心性格：用关键词概括（例：粘人、毒舌）\n2. 行为例子：说几件件TA会做的事（例：爱讲冷笑话、主动安慰人）；\n3. 情绪反应：开心/委屈时会怎么说（例：委屈说'那好吧'）\n4. 性格底线：绝对不会做的事（例：不说教）",
    speechPatternPlaceholder:
      '填写时参考这些内容并举例具体场景能让你的角色更符合期待哦：\n\n整体的语气调性（如元气俏皮、毒舌搞笑）\n固定表达习惯（如习惯先共情再建议）\n禁忌边界：角色绝对不会说的话（如生硬说教、命令口吻、负面词汇）',
    greetingMessageHint: '开启对话后，角色会发的第一句话*',
    tip: 'TIP',
    tooManyHashtags: '最多只能选择{0}个标签',
    blocked: {
      title: '您无法创建聊天机器人',
      description:
        '由于您的账号涉嫌违规，\n创建角色功能已被禁用，如有疑问，\n请通过反馈功能提交您的问题。',
      confirm: '我知道了',
    },
  },
  chatList: {
    testInExistingRoom: '기존 채팅방에서 테스트할까요?',
    forYou: 'FOR YOU',
    mine: '我的',
  },
  discovery: {
    product: '索瑞维克',
    trending: '最热',
    newest: '最新',
    original: '原创',
    others: '其他',
  },
  startChat: {
    original: 'Original',
    signature: 'Signature',
  },
  economy: {
    shop: '我的果酱',
    firstPurchase: {
      title: '首购确认',
      description: '首购优惠仅可享受一次。\n确认购买吗？',
      confirm: '确认购买',
    },
    limitUsedUp: {
      title: '购买失败',
      weekly: '本周已购买该商品，无法重复购买。',
      monthly: '本月已购买该商品，无法重复购买。',
      once: '该商品仅限购买一次，您已购买过。',
    },
    limits: { firstTime: '首次限定', weekly: '每周限定', monthly: '每月限定' },
    firstOffer: '首购优惠',
    bought: '已购买',
    availableIn: '⏰ {time}后可购买',
    days: '{n}天',
    hours: '{n}小时',
    notes: [
      '1. 请注意，果酱一旦确认购买，不论是否使用，均不支持全部或部分退款。',
      '2. 请注意，剩余的果酱在注销时不会转移，并且将被作废。',
      '我们致力于通过果酱使对话更加特别，并为您提供更大的价值和乐趣。',
    ],
    checkInHours: '00:00至23:59之间可领取一次',
    invitation: {
      question: '您是通过好友邀请注册的吗？',
      offer: '注册后24小时内输入邀请码并完成实名认证，\n即可获得{amount}果酱！',
      prompt: '您是通过好友邀请注册的吗？\n输入邀请码并完成实名认证，即可获得{amount}果酱！',
      placeholder: '输入邀请码',
      identify: {
        title: '实名认证',
        description: '完成实名认证即可获得邀请码。',
        confirm: '去实名',
      },
      failures: {
        INVITATION_CODE_REQUIRED: '请输入邀请码',
        INVITATION_CODE_EXPIRED: '邀请码已过期',
        INVALID_INVITATION_CODE: '无效的邀请码',
        DUPLICATE_INVITERS: '无效的代码',
        SELF_INVITATION: '不能邀请自己',
        INVITER_CODE_NOT_FOUND: '无效的代码',
        INVITER_INVITATION_LIMIT_EXCEEDED: '邀请码已达到上限',
      },
    },
    jamPerLanguage:
      '索瑞维克的果酱根据所设语言进行区分，购买及奖励的果酱充值、以及消费果酱的扣除，均基于所设语言的果酱数量。以下是当前持有的各语言果酱数量。',
    rewardHistories: 'Reward Histories',
  },
  profiles: {
    links: '想让其他用户关注你的社交平台账号？ 直接填写即可分享',
    survey: {
      label: '问卷调查',
      hide: '不再查看此横幅',
      hideQuestion: '您确定不再查看此横幅吗？',
    },
  },
  /** What people do with a room, whoever is in it. */
  room: {
    rename: '修改备注',
    nameHint: '请输入备注。',
    delete: '删除角色对话框',
  },
  thread: {
    memory: '记忆',
    memoryNotSaved: '保存失败',
    personaDeleted: '聊天室中设置的多重档案已被删除。\n更改我的设定 >',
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
  update: {
    title: '应用更新',
    description:
      '检测到有新的应用版本可用。\n为获得更好的体验，建议您更新到最新版本。\n点击「立即更新」后，我们会为您下载更新并打开安装页面。',
    forcedTitle: '重要更新（必需）',
    forcedDescription:
      '当前版本有一项必需的更新。\n为了继续正常使用，请更新到最新版本。\n点击「立即更新」后，我们会为您下载更新并打开安装页面。',
    agree: '立即更新',
    downloading: '下载更新',
    wait: '请稍候，下载完成后将跳转到安装页面。',
    cancel: '取消',
    cancelled: '下载已取消。',
  },
  minorMode: {
    title: '未成年模式已开启',
    description: '当前账户已开启未成年模式，部分功能暂不可用',
    note: '如需解除限制，您可在账户设置中关闭，或前往设置页的「我要反馈」留言咨询',
    confirm: '我知道了',
  },
  settings: {
    enterCode: '移动',
    feedback: '我要反馈',
    contact: '联系我们',
    minorMode: '未成年模式设置',
    permissions: '权限设置',
    children: '儿童隐私保护指引',
    dataSharing: '第三方信息共享清单',
    algorithms: '算法及模型备案信息说明',
    withdrawal: '账号注销',
    developer: "Developer's Menu",
    version: '当前版本',
    newVersion: '有新版本',
    newestVersion: '已是最新版本',
    uid: 'UID',
    customerService: '联系客服',
    noNotices: '没有公告事项。',
    chatTheme: '聊天主题',
    nicknameDiffers: '닉네임이 일치하지 않습니다.',
  },
  developerMenu: {
    threads: '일반 채팅방',
    groupThreads: '그룹 채팅방',
    hiddenCharacters: '숨긴 캐릭터 확인',
    roulette: 'Roulette',
    dark: '다크모드로 전환',
    light: '라이트모드로 전환',
    followSystem: '시스템 설정을 따라가기',
    language: '언어 설정',
    allThreads: '채팅 리스트',
    allGroupThreads: '그룹챗 리스트',
  },
  permissionSettings: {
    introduction: '管理应用权限设置，您可以随时开启或关闭以下权限',
    notes: [
      '• 关闭权限后，相关功能可能受到限制',
      '• 您可以随时在设备设置中修改权限',
      '• 相关数据仅用于提供服务，不会进行其他用途的处理',
    ],
    revoke: '要关闭此权限，请前往设备设置中的应用权限设置。',
    toSettings: '前往设置',
    confirm: '确定',
    microphone: {
      title: '麦克风权限',
      description: '录制语音消息和语音通话',
      features: ['• 录制语音消息', '• 语音通话功能', '• 音频内容创作'],
    },
    photos: {
      title: '照片权限',
      description: '访问相册和保存图片',
      features: ['• 选择照片分享', '• 保存图片到相册', '• 设置头像背景'],
    },
    notifications: {
      title: '通知权限',
      description: '接收应用通知和消息提醒',
      features: ['• 接收消息通知', '• 获取系统提醒', '• 重要更新推送'],
    },
  },
  restrictedMode: {
    title: '未成年人模式',
    on: '已开启',
    off: '未开启',
    explanation:
      '未成年人模式下，无法搜索、创建、编辑智能体，夜间时段使用将受到限制。\n\n未成年人模式是为促进未成年人健康成长做出的尝试，我们将致力于持续优化。',
    turnOn: '开启未成年人模式',
    turnOff: '解除未成年人模式',
    understood: '我知道了',
    introduction:
      '为呵护未成年人健康成长,索瑞维克推出未成年人模式。该模式下部分功能无法正常使用。请监护人主动选择并设置密码。',
    locked: {
      title: '未成年模式已锁定。',
      text: '未成年模式已锁定，无法进行修改。\n如有疑问，请通过反馈功能提交您的问题。',
      dialogTitle: '未成年模式已锁定',
      dialogText: '未成年模式已锁定，无法进行修改。如有疑问，请通过反馈功能提交您的问题。',
    },
    minor: {
      title: '未成年人只能使用制限模式。',
      text: '18岁以下用户为了安全只能使用制限模式。',
    },
  },
  restrictedTime: {
    title: '使用时间限制',
    subtitle: '根据相关规定，未成年人在以下时间段无法使用',
    hours: '每日 22:00 - 次日 06:00',
    note: '请合理安排游戏时间，注意休息',
  },
  pin: {
    next: '下一步',
    tooShort: '密码必须是4位数字。',
    wrong: '密码不正确。',
    differs: '密码不一致。',
    registered: '密码注册成功。',
    notRegistered: '密码注册失败。',
    keepSecret: '请确保密码安全，不要告诉他人。',
    current: { title: '输入当前密码', subtitle: '请输入已注册的4位数字密码。' },
    new: {
      titleOfFirst: '注册新密码',
      titleOfChange: '设置新密码',
      subtitle: '请输入新的4位数字密码。',
    },
    again: {
      title: '确认新密码',
      subtitle: '请再次输入新密码进行确认。',
      register: '注册密码',
      change: '修改密码',
    },
    turnOn: {
      title: '开启未成年模式',
      subtitle: '请输入4位数字密码进行开启。',
      action: '开启',
      done: '未成年模式已开启。',
    },
    turnOff: {
      title: '解除未成年模式',
      subtitle: '请输入4位数字密码进行解除。',
      action: '解除',
      done: '未成年模式已解除。',
    },
    failed: '操作失败，请重试。',
  },
  blocked: {
    title: '账号已被限制',
    description: '您的账号已被限制使用。若有疑问或需要申诉，请联系客服处理。',
    contact: '联系客服',
  },
} as const;
