/*
 * Supplies the values that battle screens read for cut-ins, reminders, card presses, life bars,
 * music and effects. It has no methods: a field gets its value when a GameDefinitions object is
 * built, and readonly then stops ordinary code from assigning it again. A field written without a
 * value starts as false or 0. The mode list is less fixed than the rest, because readonly guards
 * the reference and not the entries. Many of the texts are lookup names, so they have to match
 * their assets or data rows letter for letter.
 */
namespace ZarnGame;

// What battles show and sound like. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    public readonly float BATTLE_ANIM_SPEED = 1;
    public readonly int REMINDER1_DISPLAY_TURN_COUNTDOWN = 3;
    public readonly int SHOW_SKILLCOOLDOWN_REMINDER_IF_LESS_THAN_N = 3;
    public readonly int SHOW_TURN_REMINDER_FOR_LAST_N_TURNS = 3;
    public readonly bool SHOW_CUTIN = true;
    public readonly bool USE_GENERAL_CUTIN = true;
    public readonly bool IS_VUNDO_VERSION_CUTIN = true;
    public readonly bool SHOW_CAMERA_SHAKE = true;

    // Modes with cut-in rows
    public readonly List<EGameMode> SHOW_CUTIN_GAME_MODE =
    [
        EGameMode.PvPFreindFight, EGameMode.PvP, EGameMode.PvPFairFight, EGameMode.PvAI,
        EGameMode.PvPFreindFairFight, EGameMode.MultiPlayer_FFA_Connect, EGameMode.MultiPlayer_FFA_AI, EGameMode.MultiPlayerTest,
        EGameMode.MultiPlayerConnectTest, EGameMode.Local, EGameMode.KnockoutFairFight,
    ];

    /// <summary>
    /// Half of the 20 seconds that PLAYER_ACTION_TIME_SERVER gives a turn, so check one when
    /// changing the other.
    /// </summary>
    public readonly float CUTIN_SHOW_TIME = 10;
    public readonly float CUTIN_ULTIMATE_SHOW_TIME = 1.5f;
    /// <summary>
    /// An addition to the ultimate time above, not a replacement for it: 1.5 + 0.5 gives 2 seconds.
    /// </summary>
    public readonly float CUTIN_ULTIMATE_SHOW_TIME_DA_FINISH_EXTEND = 0.5f;
    /// <summary>
    /// The CUTIN_DATAID values are keys and not display texts, so an id and its data row have to be
    /// renamed together.
    /// </summary>
    public readonly string CUTIN_DATAID_ROUNDCOUNTDOWN = "R1";
    public readonly string CUTIN_DATAID_PLAYERSTARTTURN = "R2";
    public readonly string CUTIN_DATAID_PLAYERCOOLDOWN = "SkillCoolDownCutIn";
    public readonly string CUTIN_DATAID_PLAYERCOOLDOWN_READY = "SkillReadyCutIn";
    public readonly string CUTIN_DATAID_GENERALUSE = "GeneralUse";
    public readonly string CUTIN_DATAID_GENERALUSESECRET = "GeneralUseSecret";
    public readonly string CUTIN_DATAID_GENERALTRIGGER = "GeneralTrigger";

    // What players carry with them: life bar; dice-step badge; god, step, pass and vehicle objects
    public readonly bool SHOW_POSSESS_HPBAR = true;
    public readonly bool SHOW_POSSESS_DICESTEP = true;
    public readonly bool SHOW_POSSESS_BUFF = true;

    /// <summary>
    /// These three have no value here and so start as false, while the SHOW_POSSESS switches above
    /// start as true.
    /// </summary>
    public readonly bool SHOW_SPEAK_BUBBLE;
    public readonly bool SHOW_EMOJI_BUBBLE;
    public readonly bool SHOW_MOTION_ICON;

    // Orthographic size of portrait cameras
    public readonly float PLAYER_ICON_SIZE = 10;

    public readonly string EMPTY_SLOT_TEXTURE = "MissionSpace";

    // Size steps of the hit effect
    public readonly int DAMAGE_EFFECT_SMALL = 1500;
    /// <summary>
    /// With the step above, this gives three ranges with edges at 1500 and 3000. Against a starting
    /// life of 20000 those are 7.5 and 15 percent, so a change to BATTLE_STARTING_LIFE shifts how
    /// often each size is reached.
    /// </summary>
    public readonly int DAMAGE_EFFECT_MIDDLE = 3000;

    // Sorting groups
    public readonly int BATTLE_BUFF_GROUP_ID_GOD = 1;
    public readonly int BATTLE_BUFF_GROUP_ID_ACCESSORY = 10;

    // Press times that count as a hold
    public readonly float BATTLE_CARD_HOLD_THRESHOLD = 0.1f;
    public readonly float BATTLE_CARD_KESTRANDE_THRESHOLD = 0.2f;
    /// <summary>
    /// Starts at 0 while the battle value is 0.1, so in a replay even the shortest press reaches
    /// the threshold.
    /// </summary>
    public readonly float REPLAY_CARD_HOLD_THRESHOLD;

    public readonly bool BATTLE_CARD_NEED_CLICK_DELAY;
    public readonly bool REPLAY_CARD_NEED_CLICK_DELAY = true;

    // Card widgets made per hand panel
    public readonly int BATTLE_CARDS_OBJECT_COUNT = 8;

    // Card back light
    public readonly string CARD_ADDITIVE_COLOR = "#DBBE4D";

    // The danger look shows at or below this share of life
    public readonly float SHOW_DANGER_RATIO = 0.2f;

    // Life per tick of a bar; small > 0
    public readonly int SMALL_BAR_EVERY_HEALTH = 20;
    /// <summary>
    /// Five small ticks of 20 make one big tick, and a starting life of 20000 spans 200 big ticks
    /// or 1000 small ones. Keep this a multiple of the small step, or big ticks no longer fall on
    /// small ones.
    /// </summary>
    public readonly int BIG_BAR_EVERY_HEALTH = 100;

    public readonly float DIALOG_CLOSE_TIME = 2;
    public readonly float EMOJI_SHOWTIME = 3;
    /// <summary>
    /// Equal to EMOJI_SHOWTIME, so one emoji has had its full time before the next may be sent. A
    /// shorter cooldown would let them overlap.
    /// </summary>
    public readonly float SEND_EMOJI_COOLDOWN = 3;
    public readonly int ALERT_NOT_HIT_CARD_BRFORE_WINCOUNT = 3;
    public readonly bool QUIB_SLOT_ONLY_SET_CAN_USE_SLOT_TO_BLUE = true;

    // Battles from which, and before which, the hint shows
    public readonly int m_PROFESSIONAL_MODE_NOTICE_START_TOTAL_COUNT = 12;
    /// <summary>
    /// This end is exclusive: with 12 and 15 the hint shows at 12, 13 and 14 battles. It has to
    /// stay above the start, or no count qualifies.
    /// </summary>
    public readonly int m_PROFESSIONAL_MODE_NOTICE_END_TOTAL_COUNT = 15;

    public readonly int SHOW_ASSISTANT_TIPS_ARENA_LEVEL = 2;
    public readonly float TIPS_SHOWN_AFTER_PLAYER_IDLE_TIME = 5;
    public readonly string CONSULT_FIRST_SEEN_TUTORIAL_FLAG_ID = "First_See_Consult";
    /// <summary>
    /// A share from 0 to 1, about 60 on a 0 to 255 colour scale.
    /// </summary>
    public readonly float TRANSPARENCY_OF_BLACK_PANEL_IN_BATTLE = 0.235f;
    public readonly float GET_INTO_BATTLE_WAIT_TIME = 5.5f;
    public readonly float BATTLE_START_LOADING_OPEN_TIME = 1;
    public readonly float BATTLE_START_LOADING_FINISH_TIME = 6;

    // Percent
    public readonly int MUSIC_VOLUME = 80;
    public readonly int VOICE_VOLUME = 80;
    public readonly int SOUND_VOLUME = 80;

    /// <summary>
    /// This is the word itself and not a string of length zero, so string.IsNullOrEmpty returns
    /// false for it.
    /// </summary>
    public readonly string MUSIC_EMPTY_STRING = "empty";
    public readonly string MUSIC_MAIN_STRING = "PipkinLand_v2.2";
    public readonly string MUSIC_BATTLE_STRING = "CakeIsLand_v3.2";
    public readonly string MUSIC_LAST_ROUNDS_STRING = "Tension";
    public readonly string MUSIC_MATCH_STRING = "StartMatchMaking";
    public readonly string MUSIC_LOGIN_STRING = "PVP_v1.3_short";
    public readonly string MUSIC_BATTLE_WIN = "Win";
    public readonly string MUSIC_BATTLE_LOSE = "Lose";
    public readonly string MUSIC_BATTLE_DRAW = "Draw";

    // Walking animations and effects, by the template that shows them
    public readonly string ZephineLion = "Lion";
    /// <summary>
    /// Field name and value differ for several entries: Robot holds Robot2, UltBlack holds
    /// BlackBack and BeastRide holds BeastRide_Rig. Search by the value when tracing an asset, and
    /// do not replace the text with nameof.
    /// </summary>
    public readonly string Robot = "Robot2";
    public readonly string Wolf = "Wolf";
    public readonly string Bus = "Bus";
    public readonly string Train = "Train";
    public readonly string Car_Red = "Car_RedNew";
    public readonly string Car_Green = "Car_GreenNew";
    public readonly string Car_Yellow = "Car_YellowNew";
    public readonly string Helicopter_Blue = "Helicopter_Blue";
    public readonly string BrellanCar = "BrellanCar";
    public readonly string HeartBeam = "HeartBeam";
    public readonly string MoveTargetSelf = "MoveTargetSelf";
    public readonly string MoveTargetEnemy = "MoveTargetEnemy";
    public readonly string AttractFx = "AttractFx";
    public readonly string VampIdle = "VampIdle";
    public readonly string VampBoom = "VampBoom";
    public readonly string VampBall = "VampBall";
    public readonly string VampGetHP = "VampGetHP";
    public readonly string UltBlack = "BlackBack";
    public readonly string BeastRide = "BeastRide_Rig";
    public readonly string HeartBeam_Egypt = "HeartBeam_Egypt";
    public readonly string VampIdle_Alt = "VampIdle_Alt";
    public readonly string BattleShip = "BattleShip";
}
