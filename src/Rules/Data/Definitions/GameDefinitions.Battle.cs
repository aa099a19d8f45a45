namespace ZarnGame;

// Rules of a battle. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    // Last round of a battle
    public readonly int GAME_MAX_ROUND = 12;

    // Dice per throw
    public readonly int BATTLE_DICE_BASIC_COUNT = 1;

    // Least and greatest value of one die
    public readonly int BATTLE_DICE_MINVALUE = 1;
    public readonly int BATTLE_DICE_MAXVALUE = 6;

    // Full hand
    public readonly int BATTLE_MAX_HAND_CARDS = 4;

    // Draw pile refilled while below it
    public readonly int BATTLE_DECK_MIN_DISPLAY_CARDS;

    // Cards drawn at start
    public readonly int STARTING_DRAW_CARDS_COUNT = 4;

    public readonly bool SHUFFLE_DECK_WHEN_INITIALIZING_PLAYER;

    // A played card returns under the deck
    public readonly bool IS_DECK_SHUFFLE_CYCLIC = true;

    public readonly bool DRAW_ONE_CARD_AFTER_PLAY_ONE = true;

    // When cards are paid
    public readonly bool MANA_COST_AT_PLAY_CARD = true;
    public readonly bool MANA_COST_AT_DRAW_CARD;

    // Cards in the slot deck
    public readonly int SLOT_DECK_MAX_COUNT = 30;

    // Cards of a full deck
    public readonly int MAX_CARD_DECK = 8;

    // Percent of its cost that a sold card returns
    public readonly float BATTLE_CARD_SELL_RATIO = 30;

    public readonly int BATTLE_STARTING_MANA = 12;
    public readonly int BATTLE_STARTING_LIFE = 20000;

    // Extra start mana, two players
    public readonly int BATTLE_SECOND_PLAYER_GAIN_MANA = 6;

    // Extra start mana of the last of more than two players
    public readonly int BATTLE_MULTIPLAYER_LAST_PLAYER_GAIN_MANA = 12;

    // Seconds of a turn
    public readonly float PLAYER_ACTION_TIME_SERVER = 20;

    // Seconds for that choice
    public readonly float ServerForceMoveTime_SelectBuildWonderState = 8;
    public readonly float ServerForceMoveTime_SelectBuyIngredientState = 8;

    // Seconds for the blessing choice
    public readonly float ServerForceMoveTime_SelectBuffState = 20;

    // Off: a stop prepares and shows nothing
    public readonly bool ACTIVE_NEW_STAY_AT_SLOT = true;

    // Players move round the ring in their clock direction
    public readonly bool IS_CLOCKWISEMOVE = true;

    // Attacks and explosions also hit the caster's side
    public readonly bool IS_TEAMKILL;

    // Per slot of a push, a pull
    public readonly float PUSH_ONE_SLOT_TIME = 0.2f;
    public readonly float ATTRACT_ONE_SLOT_TIME = 0.2f;

    // Per slot of a dash
    public readonly float LADY_VOSTRA_DASH_ONE_SLOT_TIME = 0.3f;

    // Off: computed from the round number
    public readonly bool ActiveSkill_COOL_DOWN_BY_TURN = true;

    // Character level that gives the passive
    public readonly int CHAR_PASSIVE_ENABLE_LV = 13;

    // Card growth on
    public readonly bool ACRIVE_CARD_AND_CHAR_GROWTH_VALUE;

    // Wonders: top level; mana to build or raise
    public readonly int BATTLE_MAX_WONDER_LEVEL = 3;
    public readonly int BATTLE_WONDER_NEW_COST = 30;

    // Buildable types, in this order
    public readonly List<EWonderType> WONDER_TYPES =
    [
        EWonderType.TacticCenter, EWonderType.MissileBase, EWonderType.FinancialCenter,
    ];

    public readonly bool DOES_WONDER_EXIST_LINKAGE;
    public readonly float Wonder_TacticCenter_AdjustmentFactor = 1;
    public readonly float Wonder_MissileBase_AdjustmentFactor = 1;
    public readonly float Wonder_FinancialCenter_AdjustmentFactor = 1;

    // Attack of a whole chest
    public readonly int BATTLE_CHEST_GAINED_ATK = 40;

    // A timed god comes in multiples of this round
    public readonly int GOD_APPEARENCE_TURN_COUNT = 2;

    // Timed gods on
    public readonly bool DO_GODS_APPEAR;

    // Kinds of timed gods; rounds a god stays
    public readonly int GOD_NPC_COUNT = 4;
    public readonly int GOD_EXIST_COUNT = 3;

    // No blessing; sent when confirming without a selection
    public readonly string EMPTY_BLESS_NAME = "empty_bless";
    public readonly string TEST_BLESS_NAME = "enemy_buff_demon";

    public readonly string BAN_BUFF_CLASS_NAME = "BanCardClass";

    // Reward map without a finished ad
    public readonly bool ALLOW_NOT_REWARDED = true;

    // Reward-map moves per day
    public readonly int RewardMapTimePerDay = 10000;

    // Moves left from which their count shows
    public readonly int ShowRemainTimeTextIfTimeLessOrEqual = 5;

    // Result-code names that start a resume
    public readonly List<string> RESUME_IF_PIA_ERROR_CODE_LIST =
    [
        "Battle_UnknownError", "Battle_PlayerNotExist", "BattlePIA_RoomDoesNotExist",
        "BattlePIA_RoomIsNotRunning", "BattlePIA_YouAreNotInThisRoom", "BattlePIA_ErrorState",
        "BattlePIA_ErrorPlayer", "BattlePIA_RoomIsNotCorrect",
    ];

    // Compared with a replay's recorded version
    public readonly int BATTLE_META_VERSION = 1;

    // Cards that rules name. The parameter table sets those without a number here.
    public readonly int CARD_ID_BasicBomb = 1;
    public readonly int CARD_ID_Missile = 2;
    public readonly int CARD_ID_StepControl = 6;
    public readonly int CARD_ID_RoadBlock = 7;
    public readonly int CARD_ID_FireTrap = 10;
    public readonly int CARD_ID_TrapFreezeCard = 11;
    public readonly int CARD_ID_GodAngel = 14;
    public readonly int CARD_ID_GodDemon = 15;
    public readonly int CARD_ID_AllayGod = 16;
    public readonly int CARD_ID_BombSuper = 18;
    public readonly int CARD_ID_Nuke = 21;
    public readonly int CARD_ID_GodWealth = 25;
    public readonly int CARD_ID_GodFortune = 26;
    public readonly int CARD_ID_Helmet = 29;
    public readonly int CARD_ID_Revenge = 30;
    public readonly int CARD_ID_Awake = 31;
    public readonly int CARD_ID_AntiRobbery = 32;
    public readonly int CARD_ID_StunGun = 36;
    public readonly int CARD_ID_GodPoor = 44;
    public readonly int CARD_ID_BombCannon = 65;
    public readonly int CARD_ID_Airdrop = 69;
    public readonly int CARD_ID_MegaMissile = 70;
    public readonly int CARD_ID_GamblerMissile = 71;
    public readonly int CARD_ID_Spring = 72;
    public readonly int CARD_ID_QuibActiveSkill = 1111001;
    public readonly int CARD_ID_SorrelWitchActiveSkill = 1305001;
    public readonly int CARD_ID_TechNinjaActiveSkill = 1307001;
    public readonly int CARD_ID_BANANA;
    public readonly int CARD_ID_OneStep;
    public readonly int CARD_ID_SpikeGloves;
    public readonly int CARD_ID_Poison;
    public readonly int CARD_ID_CallUpGod;
}
