namespace ZarnGame;

// Rules of a battle. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    // Last round of a battle
    public int GAME_MAX_ROUND = 12;

    // Dice per throw
    public int BATTLE_DICE_BASIC_COUNT = 1;

    // Least and greatest value of one die
    public int BATTLE_DICE_MINVALUE = 1;
    public int BATTLE_DICE_MAXVALUE = 6;

    // Full hand
    public int BATTLE_MAX_HAND_CARDS = 4;

    // Draw pile refilled while below it
    public int BATTLE_DECK_MIN_DISPLAY_CARDS;

    // Cards drawn at start
    public int STARTING_DRAW_CARDS_COUNT = 4;

    public bool SHUFFLE_DECK_WHEN_INITIALIZING_PLAYER;

    // A played card returns under the deck
    public bool IS_DECK_SHUFFLE_CYCLIC = true;

    public bool DRAW_ONE_CARD_AFTER_PLAY_ONE = true;

    // When cards are paid
    public bool MANA_COST_AT_PLAY_CARD = true;
    public bool MANA_COST_AT_DRAW_CARD;

    // Cards in the slot deck
    public int SLOT_DECK_MAX_COUNT = 30;

    // Cards of a full deck
    public int MAX_CARD_DECK = 8;

    // Percent of its cost that a sold card returns
    public float BATTLE_CARD_SELL_RATIO = 30;

    public int BATTLE_STARTING_MANA = 12;
    public int BATTLE_STARTING_LIFE = 20000;

    // Extra start mana, two players
    public int BATTLE_SECOND_PLAYER_GAIN_MANA = 6;

    // Extra start mana of the last of more than two players
    public int BATTLE_MULTIPLAYER_LAST_PLAYER_GAIN_MANA = 12;

    // Seconds of a turn
    public float PLAYER_ACTION_TIME_SERVER = 20;

    // Seconds for that choice
    public float ServerForceMoveTime_SelectBuildWonderState = 8;
    public float ServerForceMoveTime_SelectBuyIngredientState = 8;

    // Seconds for the blessing choice
    public float ServerForceMoveTime_SelectBuffState = 20;

    // Off: a stop prepares and shows nothing
    public bool ACTIVE_NEW_STAY_AT_SLOT = true;

    // Players move round the ring in their clock direction
    public bool IS_CLOCKWISEMOVE = true;

    // Attacks and explosions also hit the caster's side
    public bool IS_TEAMKILL;

    // Per slot of a push, a pull
    public float PUSH_ONE_SLOT_TIME = 0.2f;
    public float ATTRACT_ONE_SLOT_TIME = 0.2f;

    // Per slot of a dash
    public float LADY_VOSTRA_DASH_ONE_SLOT_TIME = 0.3f;

    // Off: computed from the round number
    public bool ActiveSkill_COOL_DOWN_BY_TURN = true;

    // Character level that gives the passive
    public int CHAR_PASSIVE_ENABLE_LV = 13;

    // Card growth on
    public bool ACRIVE_CARD_AND_CHAR_GROWTH_VALUE;

    // Wonders: top level; mana to build or raise
    public int BATTLE_MAX_WONDER_LEVEL = 3;
    public int BATTLE_WONDER_NEW_COST = 30;

    // Buildable types, in this order
    public List<EWonderType> WONDER_TYPES =
    [
        EWonderType.TacticCenter, EWonderType.MissileBase, EWonderType.FinancialCenter,
    ];

    public bool DOES_WONDER_EXIST_LINKAGE;
    public float Wonder_TacticCenter_AdjustmentFactor = 1;
    public float Wonder_MissileBase_AdjustmentFactor = 1;
    public float Wonder_FinancialCenter_AdjustmentFactor = 1;

    // Attack of a whole chest
    public int BATTLE_CHEST_GAINED_ATK = 40;

    // A timed god comes in multiples of this round
    public int GOD_APPEARENCE_TURN_COUNT = 2;

    // Timed gods on
    public bool DO_GODS_APPEAR;

    // Kinds of timed gods; rounds a god stays
    public int GOD_NPC_COUNT = 4;
    public int GOD_EXIST_COUNT = 3;

    // No blessing; sent when confirming without a selection
    public string EMPTY_BLESS_NAME = "empty_bless";
    public string TEST_BLESS_NAME = "enemy_buff_demon";

    public string BAN_BUFF_CLASS_NAME = "BanCardClass";

    // Reward map without a finished ad
    public bool ALLOW_NOT_REWARDED = true;

    // Reward-map moves per day
    public int RewardMapTimePerDay = 10000;

    // Moves left from which their count shows
    public int ShowRemainTimeTextIfTimeLessOrEqual = 5;

    // Result-code names that start a resume
    public List<string> RESUME_IF_PIA_ERROR_CODE_LIST =
    [
        "Battle_UnknownError", "Battle_PlayerNotExist", "BattlePIA_RoomDoesNotExist",
        "BattlePIA_RoomIsNotRunning", "BattlePIA_YouAreNotInThisRoom", "BattlePIA_ErrorState",
        "BattlePIA_ErrorPlayer", "BattlePIA_RoomIsNotCorrect",
    ];

    // Compared with a replay's recorded version
    public int BATTLE_META_VERSION = 1;

    // Cards that rules name. The parameter table sets those without a number here.
    public int CARD_ID_BasicBomb = 1;
    public int CARD_ID_Missile = 2;
    public int CARD_ID_StepControl = 6;
    public int CARD_ID_RoadBlock = 7;
    public int CARD_ID_FireTrap = 10;
    public int CARD_ID_TrapFreezeCard = 11;
    public int CARD_ID_GodAngel = 14;
    public int CARD_ID_GodDemon = 15;
    public int CARD_ID_AllayGod = 16;
    public int CARD_ID_BombSuper = 18;
    public int CARD_ID_Nuke = 21;
    public int CARD_ID_GodWealth = 25;
    public int CARD_ID_GodFortune = 26;
    public int CARD_ID_Helmet = 29;
    public int CARD_ID_Revenge = 30;
    public int CARD_ID_Awake = 31;
    public int CARD_ID_AntiRobbery = 32;
    public int CARD_ID_StunGun = 36;
    public int CARD_ID_GodPoor = 44;
    public int CARD_ID_BombCannon = 65;
    public int CARD_ID_Airdrop = 69;
    public int CARD_ID_MegaMissile = 70;
    public int CARD_ID_GamblerMissile = 71;
    public int CARD_ID_Spring = 72;
    public int CARD_ID_QuibActiveSkill = 1111001;
    public int CARD_ID_SorrelWitchActiveSkill = 1305001;
    public int CARD_ID_TechNinjaActiveSkill = 1307001;
    public int CARD_ID_BANANA;
    public int CARD_ID_OneStep;
    public int CARD_ID_SpikeGloves;
    public int CARD_ID_Poison;
    public int CARD_ID_CallUpGod;
}
