/*
 * Keeps the colours of the battle display in one place, as SKColor values for drawing and as HTML
 * strings, and decides when two sides can be told apart by colour. The values are set once, when
 * the class is initialised, and the fields can't be reassigned. HasSides is true for anyone not
 * watching; for a watcher the players must belong to exactly two different belongRace values, so
 * one race or three give false.
 */
using SkiaSharp;

namespace ZarnGame.Battle;

public static partial class BattleDisplayUtilities
{
    /// <summary>
    /// Constants are compiled into the assemblies that use them, so these must be built again after
    /// a change.
    /// </summary>
    public const string LEGEND_CARD_EFFECT = "CardBackLegend";
    public const string EPIC_CARD_EFFECT = "CardBackEpic";

    /// <summary>Written into texts.</summary>
    public const string Ally_Name_Color = "#56adff";
    /// <summary>
    /// The same red as BATTLE_INFO_RIVAL_COLOR: hexadecimal ff, 56, 56 is 255, 86, 86. Likewise the
    /// ally string equals BATTLE_INFO_ALLY_COLOR. Nothing ties them together, so change both.
    /// </summary>
    public const string Enemy_Name_Color = "#ff5656";

    /// <summary>
    /// Three numbers are red, green and blue, and the colour is opaque.
    /// </summary>
    public static readonly SKColor DAMAGE_COLOR = new(255, 66, 66);
    public static readonly SKColor HEAL_COLOR = new(66, 255, 97);
    public static readonly SKColor MANA_COLOR = new(102, 255, 255);
    /// <summary>
    /// Repeats the numbers of HEAL_COLOR, as the next repeats DAMAGE_COLOR; changing one leaves the
    /// other as it is.
    /// </summary>
    public static readonly SKColor RESULT_ELO_PLUS = new(66, 255, 97);
    public static readonly SKColor RESULT_ELO_MINUS = new(255, 66, 66);
    /// <summary>
    /// Copied from Tab once, at initialisation, so the two classes agree without repeating numbers.
    /// </summary>
    public static readonly SKColor TAB_ACTIVE = Tab.OpenColor;
    public static readonly SKColor TAB_INACTIVE = Tab.ClosedColor;

    public static readonly SKColor LEGEND_COLOR = new(255, 183, 53);
    public static readonly SKColor EPIC_COLOR = new(221, 187, 241);
    public static readonly SKColor RARE_COLOR = new(79, 160, 228);
    public static readonly SKColor NORMAL_COLOR = new(114, 227, 185);
    /// <summary>
    /// The LV colours are lighter variants of the four above, except for epic, which has the same
    /// numbers in both.
    /// </summary>
    public static readonly SKColor LEGEND_LV_COLOR = new(255, 231, 96);
    public static readonly SKColor EPIC_LV_COLOR = new(221, 187, 241);
    public static readonly SKColor RARE_LV_COLOR = new(136, 202, 249);
    public static readonly SKColor NORMAL_LV_COLOR = new(169, 246, 217);

    /// <summary>
    /// The fourth number is the alpha: 153 of 255 is 60 percent, so what lies beneath shows
    /// through.
    /// </summary>
    public static readonly SKColor BATTLESLOT_DISTANCE = new(13, 167, 255, 153);
    public static readonly SKColor BATTLESLOT_AREA = new(255, 13, 24, 153);

    public static readonly SKColor BATTLE_INFO_ALLY_COLOR = new(86, 173, 255);
    public static readonly SKColor BATTLE_INFO_RIVAL_COLOR = new(255, 86, 86);
    public static readonly SKColor BATTLE_INFO_GRAY_COLOR = new(56, 56, 56);
    /// <summary>
    /// Equal to the ally and rival colours above but separate fields, so the action order can be
    /// recoloured alone.
    /// </summary>
    public static readonly SKColor BATTLE_INFO_ALLY_ACTION_ORDER_COLOR = new(86, 173, 255);
    public static readonly SKColor BATTLE_INFO_RIVAL_ACTION_ORDER_COLOR = new(255, 86, 86);
    public static readonly SKColor BATTLE_ALLY_HP_BAR = new(167, 255, 195);
    public static readonly SKColor BATTLE_ALLY_HP_NAME = new(86, 173, 255);
    public static readonly SKColor BATTLE_RIVAL_HP_BAR = new(255, 201, 236);
    public static readonly SKColor BATTLE_RIVAL_HP_NAME = new(255, 86, 86);
    public static readonly SKColor BATTLECARD_MANA_ENOUGH = SKColors.White;
    public static readonly SKColor BATTLECARD_MANA_NOTENOUGH = new(250, 68, 46);

    public static readonly SKColor REPLAY_WIN = new(241, 211, 89);
    public static readonly SKColor REPLAY_LOSE = new(255, 54, 52);
    public static readonly SKColor REPLAY_DRAW = SKColors.White;
    public static readonly SKColor REPLAY_PANEL_TOP = new(66, 179, 255);
    public static readonly SKColor REPLAY_PANEL_MAIN = new(188, 223, 245);
    public static readonly SKColor REPLAY_PANEL_BOT = new(141, 205, 249);
    /// <summary>
    /// Top and bottom are equal in this set, unlike in the one before.
    /// </summary>
    public static readonly SKColor REPLAY_PANEL_TOP_X = new(73, 144, 190);
    public static readonly SKColor REPLAY_PANEL_MAIN_X = new(166, 194, 215);
    public static readonly SKColor REPLAY_PANEL_BOT_X = new(73, 144, 190);

    /// <summary>
    /// The text colours repeat the ally and rival numbers, 86, 173, 255 here and 255, 86, 86 below;
    /// each has its own dark shadow.
    /// </summary>
    public static readonly SKColor TURN_START_TEXT_G = new(86, 173, 255);
    public static readonly SKColor TURN_START_SHADOW_G = new(0, 51, 13);
    public static readonly SKColor TURN_START_TEXT_R = new(255, 86, 86);
    public static readonly SKColor TURN_START_SHADOW_R = new(55, 1, 51);

    /// <summary>The colours of players where more than two play: a player's index, modulo their number, picks one.</summary>
    public static IReadOnlyList<string> BATTLE_INFO_COLORSTR_LIST { get; } = ["#00d03b", "#FF55C4", "#48bcff", "#f9e400"];

    /// <summary>
    /// Converted from the strings, so an index means the same colour in both lists. It must stay
    /// below them: static initialisers run in the order of the text, and above them Select would
    /// get null and the class would fail to initialise.
    /// </summary>
    public static IReadOnlyList<SKColor> BATTLE_INFO_COLOR_LIST { get; } = [.. BATTLE_INFO_COLORSTR_LIST.Select(GetHtmlColor)];

    /// <summary>
    /// Has as many entries as the lists above but shares only the first colour with them. A colour
    /// added there needs a partner here if both are to be used with the same index.
    /// </summary>
    public static IReadOnlyList<SKColor> BATTLE_FLASH_COLOR_LIST { get; } = [.. new[] { "#00d03b", "#ff00a6", "#78bbff", "#ffedbc" }.Select(GetHtmlColor)];

    /// <summary>Whether life bars are in the colours of two sides. Whoever watches a battle of everybody against everybody is on nobody's.</summary>
    public static bool HasSides(IReadOnlyList<PlayerBase> players, bool isWatched) =>
        !isWatched || players.DistinctBy(static player => player.info.belongRace).Count() == 2;
}
