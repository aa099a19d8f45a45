namespace ZarnGame.Ui;

/// <summary>
/// What the device keeps between starts: settings, the stored login, marks of things seen. The fields are stored
/// under their own names, see <see cref="SetToPlayerPref()"/>.
/// </summary>
public partial class ClientLocalData
{
    public const string CLIENT_FLAG_KEY = "ClientFlag";
    public const string PLAYER_LANGUAGE_NAME = nameof(mPlayerLanguage);

    private const string TutorialFlag = "IsTutorialNow";

    public int lastPVEStorySeriesID;
    public int UsingDeckIndex;
    public int Tutorial_Spec_State = -1;
    public Dictionary<string, string> clientFlagTable = [];
    /// <summary>Forgotten when the player goes back to the login.</summary>
    public Dictionary<string, string> tempFlagTable = [];
    public List<string>? SNFriendsList;
    /// <summary>The campaign that the last battle passed for the first time, or nothing.</summary>
    public string justPassedCampaignID = "";
    /// <summary>The stage of the tutorial that has just ended, until the lobby takes it up.</summary>
    public PlayerCampaignDBEntity? finishTutorialStage;
    public DateTime lastInviteTime;
    public bool isOldPlayer;
    public bool isDefaultMusicOn = true;

    // Switches are 1 or 0.
    public int m_music_on = 1;
    public int m_voice_on;
    public int m_soundFx_on = 1;
    public int m_SFX_on = 1;
    public int m_notification_on = 1;

    public LoginType mStoreLoginType;
    public string mStorePlayerID = "";
    public string mStorePlayerPassword = "";
    public int mHasAcceptTermsOfService;

    public int m_AutoUpgradeWonder = GameDefinitions.Instance.DEFAULT_AUTO_UPGRADE_WONDER;
    public int m_ShowDestination = GameDefinitions.Instance.DEFAULT_SHOW_DESTINATION;
    public int m_UseFatFinger = GameDefinitions.Instance.DEFAULT_USE_FAT_FINGER;
    public int m_castCardDirectly = GameDefinitions.Instance.DEFAULT_PLAY_CARD_DIRECTLY;
    /// <summary>Comes back from the account, not from the device.</summary>
    public byte m_castCardSimplified = GameDefinitions.Instance.DEFAULT_PLAY_CARD_SIMPLIFIED;
    public int m_cardDescComplicated = GameDefinitions.Instance.DEFAULT_PLAY_CARD_FULL_DESC;
    public string mCardControlType = nameof(EBattelControlSimplifiedMode.Normal);
    public string mPlayerLanguage = "en";
    public int mDontShow_ann;
    public int mDontShowDay_ann;
    public int m_UseEmojiMute = GameDefinitions.Instance.DEFAULT_USE_EMOJI_MUTE;
    public int m_HaveSeenFirstRechargeGiftInfo;
    public int m_cardSortingMethod = GameDefinitions.Instance.DEFAULT_CARD_SORTINGMETHOD;
    public int m_charSortingMethod = GameDefinitions.Instance.DEFAULT_CHAR_SORTINGMETHOD;
    public int mUseLongTokenSNLogin;
    public int m_BattleWonderDesc = 1;
    public int m_HasSeenStartVideo;
    public int m_UseHomeland = GameDefinitions.Instance.DEFAULT_USE_HOMELAND;
    public int m_UseHomelandIndex = GameDefinitions.Instance.DEFAULT_HOMELAND_INDEX;
    public int m_ShowEnemyUseCardAnim = GameDefinitions.Instance.DEFAULT_SHOW_ENEMY_USE_CARD_ANIM;
    public int m_ShowGridEffectAnim = GameDefinitions.Instance.DEFAULT_SHOW_GRID_EFFECT_ANIM;

    /// <summary>What limits the next advertisement that earns something.</summary>
    public TimeTokenConstraintType nextAdType;
    public string currentShopMainId = "";
    /// <summary>What is just being bought, there.</summary>
    public ShopSlotDBEntity? currentShopSlot;
    public string fairFightOppKey = "";
    /// <summary>How the shop's last advertisement went, and whether it was watched to its end.</summary>
    public MorviaTuple<EAdHandleResultType, RewardedAdRecordDBEntity?, bool>? ShopAdReturn;

    public ClientLocalData() => LoadFromPlayerPref();

    public bool hasJustPassedCampaign => justPassedCampaignID != "";

    public bool IsTutorialNow => tempFlagTable.GetValueOrDefault(TutorialFlag) == "True";

    public bool OpenEmoteFunction => GameDefinitions.Instance.ALLOW_EMOTES;

    /// <summary>The player is back at the login.</summary>
    public void Clear() => nextAdType = TimeTokenConstraintType.NoConstraint;
}
