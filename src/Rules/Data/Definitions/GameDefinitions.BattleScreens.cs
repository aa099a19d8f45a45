namespace ZarnGame;

// What battles show and sound like. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    public float BATTLE_ANIM_SPEED = 1;
    public int REMINDER1_DISPLAY_TURN_COUNTDOWN = 3;
    public int SHOW_SKILLCOOLDOWN_REMINDER_IF_LESS_THAN_N = 3;
    public int SHOW_TURN_REMINDER_FOR_LAST_N_TURNS = 3;
    public bool SHOW_CUTIN = true;
    public bool USE_GENERAL_CUTIN = true;
    public bool IS_VUNDO_VERSION_CUTIN = true;
    public bool SHOW_CAMERA_SHAKE = true;

    // Modes with cut-in rows
    public List<EGameMode> SHOW_CUTIN_GAME_MODE =
    [
        EGameMode.PvPFreindFight, EGameMode.PvP, EGameMode.PvPFairFight, EGameMode.PvAI,
        EGameMode.PvPFreindFairFight, EGameMode.MultiPlayer_FFA_Connect, EGameMode.MultiPlayer_FFA_AI, EGameMode.MultiPlayerTest,
        EGameMode.MultiPlayerConnectTest, EGameMode.Local, EGameMode.KnockoutFairFight,
    ];

    public float CUTIN_SHOW_TIME = 10;
    public float CUTIN_ULTIMATE_SHOW_TIME = 1.5f;
    public float CUTIN_ULTIMATE_SHOW_TIME_DA_FINISH_EXTEND = 0.5f;
    public string CUTIN_DATAID_ROUNDCOUNTDOWN = "R1";
    public string CUTIN_DATAID_PLAYERSTARTTURN = "R2";
    public string CUTIN_DATAID_PLAYERCOOLDOWN = "SkillCoolDownCutIn";
    public string CUTIN_DATAID_PLAYERCOOLDOWN_READY = "SkillReadyCutIn";
    public string CUTIN_DATAID_GENERALUSE = "GeneralUse";
    public string CUTIN_DATAID_GENERALUSESECRET = "GeneralUseSecret";
    public string CUTIN_DATAID_GENERALTRIGGER = "GeneralTrigger";

    // What players carry with them: life bar; dice-step badge; god, step, pass and vehicle objects
    public bool SHOW_POSSESS_HPBAR = true;
    public bool SHOW_POSSESS_DICESTEP = true;
    public bool SHOW_POSSESS_BUFF = true;

    public bool SHOW_SPEAK_BUBBLE;
    public bool SHOW_EMOJI_BUBBLE;
    public bool SHOW_MOTION_ICON;

    // Orthographic size of portrait cameras
    public float PLAYER_ICON_SIZE = 10;

    public string EMPTY_SLOT_TEXTURE = "MissionSpace";

    // Size steps of the hit effect
    public int DAMAGE_EFFECT_SMALL = 1500;
    public int DAMAGE_EFFECT_MIDDLE = 3000;

    // Sorting groups
    public int BATTLE_BUFF_GROUP_ID_GOD = 1;
    public int BATTLE_BUFF_GROUP_ID_ACCESSORY = 10;

    // Press times that count as a hold
    public float BATTLE_CARD_HOLD_THRESHOLD = 0.1f;
    public float BATTLE_CARD_KESTRANDE_THRESHOLD = 0.2f;
    public float REPLAY_CARD_HOLD_THRESHOLD;

    public bool BATTLE_CARD_NEED_CLICK_DELAY;
    public bool REPLAY_CARD_NEED_CLICK_DELAY = true;

    // Card widgets made per hand panel
    public int BATTLE_CARDS_OBJECT_COUNT = 8;

    // Card back light
    public string CARD_ADDITIVE_COLOR = "#DBBE4D";

    // The danger look shows at or below this share of life
    public float SHOW_DANGER_RATIO = 0.2f;

    // Life per tick of a bar; small > 0
    public int SMALL_BAR_EVERY_HEALTH = 20;
    public int BIG_BAR_EVERY_HEALTH = 100;

    public float DIALOG_CLOSE_TIME = 2;
    public float EMOJI_SHOWTIME = 3;
    public float SEND_EMOJI_COOLDOWN = 3;
    public int ALERT_NOT_HIT_CARD_BRFORE_WINCOUNT = 3;
    public bool QUIB_SLOT_ONLY_SET_CAN_USE_SLOT_TO_BLUE = true;

    // Battles from which, and before which, the hint shows
    public int m_PROFESSIONAL_MODE_NOTICE_START_TOTAL_COUNT = 12;
    public int m_PROFESSIONAL_MODE_NOTICE_END_TOTAL_COUNT = 15;

    public int SHOW_ASSISTANT_TIPS_ARENA_LEVEL = 2;
    public float TIPS_SHOWN_AFTER_PLAYER_IDLE_TIME = 5;
    public string CONSULT_FIRST_SEEN_TUTORIAL_FLAG_ID = "First_See_Consult";
    public float TRANSPARENCY_OF_BLACK_PANEL_IN_BATTLE = 0.235f;
    public float GET_INTO_BATTLE_WAIT_TIME = 5.5f;
    public float BATTLE_START_LOADING_OPEN_TIME = 1;
    public float BATTLE_START_LOADING_FINISH_TIME = 6;

    // Percent
    public int MUSIC_VOLUME = 80;
    public int VOICE_VOLUME = 80;
    public int SOUND_VOLUME = 80;

    public string MUSIC_EMPTY_STRING = "empty";
    public string MUSIC_MAIN_STRING = "PipkinLand_v2.2";
    public string MUSIC_BATTLE_STRING = "CakeIsLand_v3.2";
    public string MUSIC_LAST_ROUNDS_STRING = "Tension";
    public string MUSIC_MATCH_STRING = "StartMatchMaking";
    public string MUSIC_LOGIN_STRING = "PVP_v1.3_short";
    public string MUSIC_BATTLE_WIN = "Win";
    public string MUSIC_BATTLE_LOSE = "Lose";
    public string MUSIC_BATTLE_DRAW = "Draw";

    // Walking animations and effects, by the template that shows them
    public string ZephineLion = "Lion";
    public string Robot = "Robot2";
    public string Wolf = "Wolf";
    public string Bus = "Bus";
    public string Train = "Train";
    public string Car_Red = "Car_RedNew";
    public string Car_Green = "Car_GreenNew";
    public string Car_Yellow = "Car_YellowNew";
    public string Helicopter_Blue = "Helicopter_Blue";
    public string BrellanCar = "BrellanCar";
    public string HeartBeam = "HeartBeam";
    public string MoveTargetSelf = "MoveTargetSelf";
    public string MoveTargetEnemy = "MoveTargetEnemy";
    public string AttractFx = "AttractFx";
    public string VampIdle = "VampIdle";
    public string VampBoom = "VampBoom";
    public string VampBall = "VampBall";
    public string VampGetHP = "VampGetHP";
    public string UltBlack = "BlackBack";
    public string BeastRide = "BeastRide_Rig";
    public string HeartBeam_Egypt = "HeartBeam_Egypt";
    public string VampIdle_Alt = "VampIdle_Alt";
    public string BattleShip = "BattleShip";
}
