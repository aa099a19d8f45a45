namespace ZarnGame;

// Connection, start-up and first values of the local settings. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    // Game server host
    public string IP_ADDRESS = "127.0.0.1";

    public EProtocolType CONNECTION_TYPE = EProtocolType.UDP;
    public EServerType SERVER_TYPE = EServerType.Origin;
    public int UDP_ORIGIN_PORT = 5055;
    public int UDP_MASTER_PORT = 5056;
    public int UDP_SERVANT_PORT = 5057;
    public int TCP_ORIGIN_PORT = 4530;
    public int TCP_MASTER_PORT = 4531;
    public int TCP_SERVANT_PORT = 4532;
    public int STORAGE_PORT = 4540;
    public int RECONNECT_MAX_RETRY_COUNT = 3;
    public float RECONNECT_MIN_RETRY_SECOUND = 3;
    public float RECONNECT_MAX_RETRY_SECOUND = 5;
    public bool RESEND_REQUEST_AFTER_RECONNECT = true;

    // Nothing is posted while empty
    public string WEB_CUSTOM_LOG_URL = "";

    public List<string> NOT_TO_SEND_WEB_LOG_EVENT_NAME_LIST = [];
    public string DEFAULT_LANGUAGE = "en";
    public bool UI_NEW_LOGIN_WENDLE_VERSION = true;
    public bool OPEN_SELECT_LOGIN_UI = true;
    public bool SHOULD_PLAY_VIDEO = true;
    public bool OPEN_NORMAL_LOGIN_UI;
    public bool GET_IP_FROM_CLIENT;
    public bool NEED_CHANGE_NAME_AT_REGIST;
    public List<string> SN_REQUIRE_PERMISSIONS = ["public_profile", "user_friends", "email"];

    // Web addresses, set by the deployment
    public string ANDROID_STORE_URL = "";
    public string URL_TERMS_OF_SERVICE = "";
    public string URL_PRIVACY_POLICY = "";
    public string SheetFeedback = "";
    public string IP_LOOKUP_URL = "";

    public int TARGET_SCREEN_WIDTH = 1920;
    public int TARGET_SCREEN_HEIGHT = 1080;

    // First values of the local settings
    public int DEFAULT_AUTO_UPGRADE_WONDER;
    public int DEFAULT_USE_FAT_FINGER;
    public int DEFAULT_PLAY_CARD_DIRECTLY;
    public int DEFAULT_PLAY_CARD_FULL_DESC;
    public int DEFAULT_USE_EMOJI_MUTE;
    public int DEFAULT_CARD_SORTINGMETHOD;
    public int DEFAULT_CHAR_SORTINGMETHOD;
    public int DEFAULT_USE_HOMELAND;
    public int DEFAULT_HOMELAND_INDEX;

    public byte DEFAULT_PLAY_CARD_SIMPLIFIED;
    public int DEFAULT_SHOW_DESTINATION = 1;
    public int DEFAULT_SHOW_ENEMY_USE_CARD_ANIM = 1;
    public int DEFAULT_SHOW_GRID_EFFECT_ANIM = 1;
    public int NOTIFICATION_ID_CHESTUNLOCKED;
    public int NOTIFICATION_ID_FORGETTOOPENCHEST = 1;
    public int NOTIFICATION_ID_DAILYFREEAVAILABLE = 2;
    public int NOTIFICATION_ID_MISSIONREFRESHED = 3;
    public int NOTIFICATION_ID_MISSIONREFRESHED_SECONDDAY = 4;
    public int NOTIFICATION_ID_MISSIONREFRESHED_THIRDDAY = 5;
    public int NOTIFICATION_ID_CALLINGBACK = 11;
}
