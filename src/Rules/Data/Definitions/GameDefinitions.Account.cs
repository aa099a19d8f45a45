namespace ZarnGame;

// Account, lobby, collection and match-making. Times are in seconds unless a comment says otherwise.
public partial class GameDefinitions
{
    public readonly string DEFAULT_ACCOUNT_NAME = "Player";
    public readonly string DEFAULT_SELF_INTRODUCTION = "Hello World!";
    public readonly int MAX_NAME_LENGTH = 12;
    public readonly int MAX_SELF_INTRDUCTION_LETTERS = 40;
    public readonly int PLAYER_EDIT_NAME_FREE_COUNT = 1;
    public readonly int PLAYER_EDIT_NAME_COST_DIAMOND = 100;
    public readonly string FIRST_CHANGE_NAME_FLAG = "Has_Change_Name";
    public readonly string SKIP_BATTLE_TUTORIAL_FLAG = "Skip_Battle_Tutorial";
    public readonly bool CAN_SKIP_TUTORIAL_BATTLE = true;

    // Before the hint hand shows
    public readonly float SHOW_HAND_TO_INPUTFIELD_WAIT_TIME = 5;

    // Decks per deck type
    public readonly int MAX_DECK = 9;

    public readonly int MIN_PIECE_TO_ACTIVATE_CHAR_CARD = 10;
    public readonly int OPEN_ADD_DECK_BUTTON_WIN_COUNT = 3;
    public readonly int OPEN_EDIT_DECK_NEED_WIN_COUNT = 3;

    // Rarities of normal decks
    public readonly List<CardRarityType> NORMAL_CARD_RARITY_LIST =
    [
        CardRarityType.normal, CardRarityType.rare, CardRarityType.epic,
        CardRarityType.character, CardRarityType.legendary,
    ];

    // Rarities of party decks
    public readonly List<CardRarityType> PARTY_CARD_RARITY_LIST =
    [
        CardRarityType.normal_night, CardRarityType.rare_night, CardRarityType.epic_night,
        CardRarityType.character_night, CardRarityType.legendary_night,
    ];

    // Tutorial cards and character
    public readonly List<int> StartCardList = [201, 202, 203, 211, 212, 213, 223, 224, 1601];

    // Starting sets
    public readonly List<int> StartCardList_Public = [201, 202, 203, 211, 212, 213, 223, 224];
    public readonly List<int> StartCardList_1 = [1011];
    public readonly List<int> StartCardList_2 = [1021];
    public readonly List<int> StartCardList_3 = [1111];

    public readonly int FirstChar_1 = 1011;
    public readonly int FirstChar_2 = 1021;
    public readonly int FirstChar_3 = 1111;
    public readonly List<int> FirstDeck_1 = [201, 202, 203, 211, 212, 213, 223, 224];
    public readonly List<int> FirstDeck_2 = [201, 202, 203, 211, 212, 213, 223, 224];
    public readonly List<int> FirstDeck_3 = [201, 202, 203, 211, 212, 213, 223, 224];

    // HTML colours of gains and losses
    public readonly string CARD_INCREASE_COLOR = "#7CFC00";
    public readonly string CARD_DECREASE_COLOR = "#FF4040";

    // Parameter name of an unused slot
    public readonly string CARD_PARAMETER_NO_USE = "NoUse";

    // Account experience is shown
    public readonly bool SHOW_ACCOUNT_EXP = true;

    // Host of share links; it must be the same for all players
    public readonly string SHARE_LINK_HOST = "play.tolvane.invalid";

    // Battle emoji
    public readonly bool ALLOW_EMOTES;

    public readonly int CLIENT_MAX_MATCHING_TIME = 9999;

    // Wins up to which a battle starts without the panel
    public readonly int PASS_MATCHPANEL_BATTLE_COUNT = 2;

    // Wins from which the start hint hand is gone
    public readonly int CLOSE_MAIN_BUTTON_FINGER_WIN_COUNT = 3;

    public readonly string DEFAULT_MAP_NAME = "MetaV3_1";
    public readonly int MAIN_TROPHY_SHOW_IDLE_IF_ELO_GREATER = 400;
    public readonly bool SHOW_POPULATE_SLOT_AT_ARENA_INFO;
    public readonly float MAIN_PANEL_TUTORIAL_UPDATE_TIMER = 1;
    public readonly int PLAY_RECORDER_RECORD_BEFORE_ELO = 200;
    public readonly int OPEN_BTN_CHALLENGE_HIGHEST_ELO = 350;
    public readonly TimeSpan EVENT_TEASER_MIN_DIFFER = TimeSpan.FromHours(24);
    public readonly string QUEST_CONSTRAIN_EXCEL_ID = "quest";

    // Pause of the announcement bar
    public readonly float RUNHORSE_GAP_TIME = 10;

    public readonly int SHOW_DETAIL_TEXT_HOUR = 3;
}
