/*
 * Fills the banner for a new turn and hides it when its show animation ends. Init stores the
 * callback and then runs three setters that don't depend on each other: picture and title, the
 * rival's skill reminder, and the countdown. Pictures and colours go by seat from three players
 * on, otherwise mostly by whose turn it is. The stored callback is handed over when the animation
 * ends, so Init must run before that.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Announces whose turn begins, warns of a rival's skill and counts the last turns. It hides by itself.</summary>
public class TurnStartEffect : UIBarBase
{
    private const string localizeCate = "UITurnStartPanel";

    /// <summary>From this many players on, each has their own colour.</summary>
    private const int Many = 3;

    [Part] public LocalizationWithParam countDownReminderText = null!;
    [Part] public SceneObject countDownReminderObject = null!;
    [Part] public Text myTurnText = null!;
    [Part] public Text rivalTurnText = null!;
    public Image? imgTurnStartPic;
    [Part] public SceneObject skillReminderOb = null!;
    [Part] public Text skillReminderText = null!;
    [Part] public Image imgSkillBG = null!;
    public Sprite? sprYourTurnStart;
    public Sprite? sprEnemyTurnStart;
    public Sprite? sprSkillCD_TwoPlayer;

    // By seat.
    public List<Sprite> sprTurns = [];
    public List<Sprite> sprSkillCD = [];
    public SKColor Color_TwoPlayer_MyTurn = SKColors.White;
    public SKColor Color_TwoPlayer_RivalTurn = SKColors.White;
    [NotCopied] private Action? AfterShowOver;

    /// <param name="callback">Called when it has gone.</param>
    public void Init(bool isSelf, PlayerBase nowPlayer, int nowTurn, int totalPlayers, Action? callback)
    {
        AfterShowOver = callback;
        SetPicIsSelf(isSelf, nowPlayer, totalPlayers);
        SetCooldownInfo(nowPlayer, nowTurn, isSelf, totalPlayers);
        SetTurnCountDownReminder(nowTurn, isSelf, totalPlayers);
    }

    /// <summary>
    /// The seat colour is looked up even for two players, so BATTLE_INFO_COLOR_LIST must not be
    /// empty; sprTurns is read only from three players on.
    /// </summary>
    public void SetPicIsSelf(bool isSelf, PlayerBase nowPlayer, int totalPlayers)
    {
        var hasSeatColors = totalPlayers >= Many;
        if (imgTurnStartPic != null) imgTurnStartPic.Sprite = hasSeatColors ? BySeat(sprTurns, nowPlayer) : isSelf ? sprYourTurnStart : sprEnemyTurnStart;
        myTurnText.Object.Active = isSelf;
        rivalTurnText.Object.Active = !isSelf;
        rivalTurnText.Content = hasSeatColors
            ? string.Format(Localizer.GetLocalization(localizeCate, "NamedTurn"), Text.Escape(nowPlayer.info.playerAccountName))
            : Localizer.GetLocalization(localizeCate, "RivalTurn");

        // The seats' own colours are too dark on the violet ribbon.
        var seatColor = BySeat(BattleDisplayUtilities.BATTLE_INFO_COLOR_LIST, nowPlayer).Lighter(0.55f);
        myTurnText.Color = hasSeatColors ? seatColor : Color_TwoPlayer_MyTurn;
        rivalTurnText.Color = hasSeatColors ? seatColor : Color_TwoPlayer_RivalTurn;
    }

    public void SetCooldownInfo(PlayerBase nowPlayer, int nowTurn, bool isSelf, int totalPlayers)
    {
        // The text is also the switch: null, as on one's own turn, turns the reminder off.
        var text = isSelf ? null : SkillReminder(nowPlayer.activeSkillCard, nowTurn);
        skillReminderOb.Active = text is not null;
        skillReminderText.Content = text ?? "";
        // The background is chosen even while the reminder is off, so sprSkillCD needs an entry
        // from three players on.
        imgSkillBG.Sprite = totalPlayers >= Many ? BySeat(sprSkillCD, nowPlayer) : sprSkillCD_TwoPlayer;
    }

    public void SetTurnCountDownReminder(int turn, bool isSelf, int totalPlayers)
    {
        var settings = GameDefinitions.Instance;
        // The current turn counts as one of those left: with a GAME_MAX_ROUND of 12, turn 11 gives
        // 2 and turn 12 gives 1.
        var left = settings.GAME_MAX_ROUND - turn + 1;
        countDownReminderObject.Active = isSelf && left <= settings.SHOW_TURN_REMINDER_FOR_LAST_N_TURNS;
        if (countDownReminderObject.Active) countDownReminderText.Init($"{left}");
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        OverlapUIManager.Instance.HideBar<TurnStartEffect>(AfterShowOver);
    }

    /// <summary>Only when the skill is ready or nearly so; one without cooldown needs no reminder.</summary>
    private static string? SkillReminder(CharacterActiveSkillCardBase skill, int turn)
    {
        if (skill.CD <= 0) return null;
        var left = skill.TurnsLeftAfterTurnStart(turn);
        if (left == 0) return Localizer.GetLocalization(localizeCate, "EnemySkillReadyText");
        // The limit itself is excluded: if it is 3, two turns left are announced and three are
        // not.
        return left < GameDefinitions.Instance.SHOW_SKILLCOOLDOWN_REMINDER_IF_LESS_THAN_N
            ? string.Format(Localizer.GetLocalization(localizeCate, "EnemySkillCoolDownText"), left)
            : null;
    }

    /// <summary>
    /// Adding the count first keeps an index of -1 in range: with four entries it picks (-1 + 4) %
    /// 4 = 3, and 5 picks 1. An empty list throws, because the remainder divides by its count.
    /// </summary>
    private static T BySeat<T>(IReadOnlyList<T> list, PlayerBase player) => list[(player.playerIndex + list.Count) % list.Count];
}
