/*
 * Supplies what the client needs to connect and start: protocol, server role, ports, retry limits,
 * login switches, web addresses, screen size and first values of local settings. Protocol and role
 * are chosen separately from the ports, so a change of either also means a different port field.
 * Settings and switches without a value start as 0 or false.
 */
namespace ZarnGame;

// Connection, start-up and first values of the local settings. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    // Game server host
    public readonly string IP_ADDRESS = "127.0.0.1";

    public readonly EProtocolType CONNECTION_TYPE = EProtocolType.UDP;
    public readonly EServerType SERVER_TYPE = EServerType.Origin;
    /// <summary>
    /// The six ports form a grid of protocol and server role. UDP with Origin, as set above,
    /// corresponds to 5055, while TCP with Master would be 4531.
    /// </summary>
    public readonly int UDP_ORIGIN_PORT = 5055;
    public readonly int UDP_MASTER_PORT = 5056;
    public readonly int UDP_SERVANT_PORT = 5057;
    public readonly int TCP_ORIGIN_PORT = 4530;
    public readonly int TCP_MASTER_PORT = 4531;
    public readonly int TCP_SERVANT_PORT = 4532;
    public readonly int STORAGE_PORT = 4540;
    public readonly int RECONNECT_MAX_RETRY_COUNT = 3;
    public readonly float RECONNECT_MIN_RETRY_SECOUND = 3;
    /// <summary>
    /// Upper end of the wait before a retry; keep it at or above the minimum. Three retries of 3 to
    /// 5 seconds add up to 9 to 15 seconds of waiting.
    /// </summary>
    public readonly float RECONNECT_MAX_RETRY_SECOUND = 5;
    public readonly bool RESEND_REQUEST_AFTER_RECONNECT = true;

    // Nothing is posted while empty
    public readonly string WEB_CUSTOM_LOG_URL = "";

    /// <summary>
    /// Empty, so no event name is held back by it.
    /// </summary>
    public readonly List<string> NOT_TO_SEND_WEB_LOG_EVENT_NAME_LIST = [];
    public readonly string DEFAULT_LANGUAGE = "en";
    public readonly bool UI_NEW_LOGIN_WENDLE_VERSION = true;
    public readonly bool OPEN_SELECT_LOGIN_UI = true;
    public readonly bool SHOULD_PLAY_VIDEO = true;
    public readonly bool OPEN_NORMAL_LOGIN_UI;
    public readonly bool GET_IP_FROM_CLIENT;
    public readonly bool NEED_CHANGE_NAME_AT_REGIST;
    public readonly List<string> SN_REQUIRE_PERMISSIONS = ["public_profile", "user_friends", "email"];

    // Web addresses, set by the deployment
    public readonly string ANDROID_STORE_URL = "";
    public readonly string URL_TERMS_OF_SERVICE = "";
    public readonly string URL_PRIVACY_POLICY = "";
    public readonly string SheetFeedback = "";
    public readonly string IP_LOOKUP_URL = "";

    public readonly int TARGET_SCREEN_WIDTH = 1920;
    /// <summary>
    /// With the width this gives a 16:9 shape; change both to keep it.
    /// </summary>
    public readonly int TARGET_SCREEN_HEIGHT = 1080;

    // First values of the local settings
    public readonly int DEFAULT_AUTO_UPGRADE_WONDER;
    public readonly int DEFAULT_USE_FAT_FINGER;
    public readonly int DEFAULT_PLAY_CARD_DIRECTLY;
    public readonly int DEFAULT_PLAY_CARD_FULL_DESC;
    public readonly int DEFAULT_USE_EMOJI_MUTE;
    public readonly int DEFAULT_CARD_SORTINGMETHOD;
    public readonly int DEFAULT_CHAR_SORTINGMETHOD;
    public readonly int DEFAULT_USE_HOMELAND;
    public readonly int DEFAULT_HOMELAND_INDEX;

    /// <summary>
    /// The only byte among these first values. A boxed byte cannot be unboxed straight to int, so
    /// code that reads fields through reflection has to handle it separately.
    /// </summary>
    public readonly byte DEFAULT_PLAY_CARD_SIMPLIFIED;
    /// <summary>
    /// This and the next two start as 1, unlike the settings above, which start at 0.
    /// </summary>
    public readonly int DEFAULT_SHOW_DESTINATION = 1;
    public readonly int DEFAULT_SHOW_ENEMY_USE_CARD_ANIM = 1;
    public readonly int DEFAULT_SHOW_GRID_EFFECT_ANIM = 1;
    /// <summary>
    /// Has the value 0, so 0 is a real id here and cannot double as a marker for none. Ids must
    /// stay distinct; this group uses 0 to 5 and 11.
    /// </summary>
    public readonly int NOTIFICATION_ID_CHESTUNLOCKED;
    public readonly int NOTIFICATION_ID_FORGETTOOPENCHEST = 1;
    public readonly int NOTIFICATION_ID_DAILYFREEAVAILABLE = 2;
    public readonly int NOTIFICATION_ID_MISSIONREFRESHED = 3;
    public readonly int NOTIFICATION_ID_MISSIONREFRESHED_SECONDDAY = 4;
    public readonly int NOTIFICATION_ID_MISSIONREFRESHED_THIRDDAY = 5;
    public readonly int NOTIFICATION_ID_CALLINGBACK = 11;
}
