/*
 * Supplies the settings of the single-battle event, knockout refreshes, story mode, the tutorial
 * and the homeland. Most are plain values fixed when the GameDefinitions object is built; the one
 * computed member is a property that repeats a field under a second name. Several tutorial fields
 * work in pairs, one holding a flag's name and the next its default as text. Ids of battles,
 * characters and cards refer to data kept elsewhere, so both sides have to change together.
 */
namespace ZarnGame;

// Events, story, homeland and tutorial. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    // Event id and board id
    public readonly string SINGLE_BATTLE_V1_ID = "SingleBattleV1";

    public readonly int SINGLE_BATTLE_FREE_TIME = 1;
    /// <summary>
    /// Starts at 0, so the fee is nothing unless a value is given.
    /// </summary>
    public readonly int SINGLE_BATTLE_PARTICIPATE_FEE_DIAMOND;
    /// <summary>
    /// Held as text, so it can be shown as it stands but has to be parsed before any arithmetic.
    /// </summary>
    public readonly string SINGLE_BATTLE_ENEMY_LIFE_TEXT = "1000000";
    public readonly string m_NOT_IN_RANK_SINGLE_MODE_IMAGE_PANEL_NAME = "PointRank6Panel";

    // Marks an event reward
    public readonly string SINGLEREWARD_TAG_FOR_EVENT = "EventReward";

    public readonly bool SN_LEADERBOARD_ACTIVATED = true;
    public readonly int SN_SINGLEBATTLE_REWARDCOUNT = 3;
    public readonly int PVP_FAIR_BATTLE_ELO = 500;
    public readonly float KNOCKOUT_SCHEDULE_UI_UPDATE_TIME = 180;
    public readonly int SINGLE_REWARD_UPDATE_TIME_IN_MAIN = 300;
    public readonly int SINGLE_REWARD_UPDATE_OFFSET_IN_MAIN = 30;
    public readonly int KNOCKOUT_UPDATE_TIME_IN_MAIN = 300;
    public readonly int KNOCKOUT_UPDATE_OFFSET_IN_MAIN = 30;
    public readonly int PVE_STORY_PERMISSION_MAX = 5;
    /// <summary>
    /// One ad gives back one permission, so going from none to the maximum of 5 takes five ads.
    /// </summary>
    public readonly int PVE_STORY_PERMISSION_GAIN_BY_AD = 1;
    public readonly int m_TUTORIAL_SHOW_STORY_MODE_RED_HINT_PLAY_COUNT = 1;
    public readonly bool TUTORIAL_IS_SHOW_TUTORIAL_REWARD;
    public readonly bool SHOW_SECOND_REWARD_CHAR;
    public readonly string TUTORIAL_REWARD_STORY_STAGE_ID = "0_4";
    /// <summary>
    /// The same id as FirstChar_1 and the entry of StartCardList_1. The values are written out
    /// separately, so changing one does not change the others.
    /// </summary>
    public readonly int TUTORIAL_REWARD_CHAR1_ID = 1011;
    public readonly int TUTORIAL_REWARD_CHAR2_ID = 1071;
    public readonly int ARENA2_STORY_REWARD_CARD_ID = 241;

    // Off: the tutorial tree is not loaded
    public readonly bool TUTORIAL_IS_ON = true;

    // The old fight line
    public readonly int TUTORIAL_LINE_VER_1_0_Old;

    public readonly int SPECIAL_FIRST_AI_ELO;
    public readonly int TUTORIAL_OPPONENT_CHAR_ID = 1061;
    /// <summary>
    /// 30 percent of BATTLE_STARTING_LIFE: 6000 of 20000.
    /// </summary>
    public readonly int TUTORIAL_OPPONENT_FORCE_LIFE = 6000;
    public readonly string TUTORIAL_FREEBATTLE_AIPERSONALITY = "Pe00004";
    public readonly string TUTORIAL_FIRST_BATTLE_ID_IN_ANGEL = "Tutorial_NewVer6_11_2";
    public readonly string ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID = "Tutorial_NewVer6_13_Arena2";
    public readonly string TUTORIAL_BATTLE_FLAG_NAME = "BattleFlag";
    public readonly string TUTORIAL_BATTLE_FLAG_DEFAULT_VALUE = "1";
    public readonly string TUTORIAL_NOW_FLAG_NAME = "IsTutorialNow";
    /// <summary>
    /// Spelled as bool.ToString() writes it. A case-sensitive comparison with "false" would not
    /// match.
    /// </summary>
    public readonly string TUTORIAL_NOW_FLAG_DEFAULT_VALUE = "False";
    public readonly string FIRST_TUTORIAL_STORY_START_FLAG_NAME = "Story_Start";
    public readonly string FIRST_TUTORIAL_STORY_START_DEFAULT_NAME = "1";
    public readonly DateTime FOURCARDS_VERSION_START_REGIST_DATE = new(2020, 7, 1);
    /// <summary>
    /// Midnight at the start of that day, so nearly all of the day itself lies after the end.
    /// Neither date carries a time zone, and DateTime comparisons do not convert one.
    /// </summary>
    public readonly DateTime FOURCARDS_VERSION_END_REGIST_DATE = new(2030, 7, 3);
    public readonly int FOUR_CARD_START_VERSION = 1201501;
    /// <summary>
    /// The property at the end of the class returns this field, so a change here reaches both
    /// spellings.
    /// </summary>
    public readonly string m_FOURCARDS_VERSION_MISSION_CHAIN_SERIESID = "FourCardsFreeBattle";
    public readonly string FIRST_CAMPAIGN_BATTLE_ID = "MixTutorial_half_1";
    public readonly string FIRST_CAMPAIGN_BATTLE_ID_FourCard = "FourCardTutorial_First";
    /// <summary>
    /// Holds the FIRST_CAMPAIGN_BATTLE_ID_FourCard id as well, but not FIRST_CAMPAIGN_BATTLE_ID.
    /// The texts are copies, so renaming a battle means editing both places.
    /// </summary>
    public readonly List<string> OLD_FIRST_CAMPAIGN_BATTLE_ID_LIST =
    [
        "FourCardTutorial_First", "MixTutorial_1", "MixTutorial_NewPellow",
    ];
    /// <summary>
    /// The earliest DateTime there is. Subtracting any positive span from it throws.
    /// </summary>
    public readonly DateTime PRELOGIN_REWARD_GET_DATE = DateTime.MinValue;
    public readonly string TRIPLE_DIAMOND_FLAG = "MentionDialond";
    public readonly int TRIPLE_DIAMOND_AND_MONTH_DIANOD_INTERVAL_HOURS = 12;
    public readonly int MIN_HOMELAND_POS_X = -21;
    public readonly int MIN_HOMELAND_POS_Y = -21;
    public readonly int MAX_HOMELAND_POS_X = 36;
    public readonly int MAX_HOMELAND_POS_Y = 36;
    public readonly int HOMELAND_START_X = 7;
    /// <summary>
    /// Near the middle of the allowed range: 7 is 28 steps from -21 and 29 from 36. Keep the start
    /// inside the limits when they move.
    /// </summary>
    public readonly int HOMELAND_START_Y = 7;
    public readonly float HOMELAND_TAKE_EXIST_BUILDING_THRESHOLD = 0.5f;
    public readonly float HOMELAND_MOVE_CAMERA_THRESHOLD = 10;
    public readonly int HOMELAND_MAX_NAME_LENGTH = 12;
    public readonly int HOMELAND_NEWDECK_NEED_DIAMOND = 500;
    public readonly int HOMELAND_MAX_OWNCOUNT = 99;
    /// <summary>
    /// 11 characters with the space, which fits HOMELAND_MAX_NAME_LENGTH of 12. A longer default
    /// would break the limit set for names.
    /// </summary>
    public readonly string HOMELAND_DECK_DEFAULT_NAME = "MY HOMELAND";
    public readonly string HOMELAND_DECK_DEFAULT_BG = "Background001";

    /// <summary>The same value under its other spelling.</summary>
    public string FOURCARDS_VERSION_MISSION_CHAIN_SERIESID => m_FOURCARDS_VERSION_MISSION_CHAIN_SERIESID;
}
