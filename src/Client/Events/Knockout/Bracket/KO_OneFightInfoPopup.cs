/*
 * Tells about one match of the bracket without leading into it. SetData first has Describe sort
 * the match into a middle sign and an optional text, and derives from the sign which side is shown
 * as absent. Each side then fills itself, and the time and title come from the fight phase of the
 * match's tier.
 */
using Engine;
using static Morvia.Game.EntityData.EKnockoutFightPlayerStatus;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>A match that can't be entered or watched and has no replay: who meets whom and when, or why there is no battle.</summary>
public class KO_OneFightInfoPopup : UIPopupBase
{
    [Part] private Text txtTitle = null!;
    [Part] private Text txtTime = null!;
    [Part] private KO_OneFightInfoPopup_SinglePlayer leftPlayer = null!;
    [Part] private KO_OneFightInfoPopup_SinglePlayer rightPlayer = null!;
    [Part] private Text txtAdditionalInfo = null!;
    [Part] private SceneObject areaVersus = null!;
    [Part] private SceneObject areaBothLose = null!;
    [Part] private SceneObject areaLeftWin = null!;
    [Part] private SceneObject areaRightWin = null!;

    public enum EMiddleShowType
    {
        /// <summary>
        /// Matches none of the four areas in SetMiddleObject, so the middle stays blank; SetData
        /// takes it as the mark of a free win.
        /// </summary>
        Empty = -1,
        Versus = 0,
        BothLose = 1,
        LeftWin = 2,
        RightWin = 3,
    }

    public void SetData(KnockoutFightDBEntity fight, KnockoutForClientData data)
    {
        var (middle, textId) = Describe(fight);
        var isFreeWin = middle == EMiddleShowType.Empty;
        // The player that the text names: the winner, or the first player key while there is no
        // winner.
        var named = fight.GetWinnerKey() ?? fight.GetPlayerKeys().FirstOrDefault();
        // In a free win the side that isn't named is the one left out. If the left player is
        // named, the right side gets the direct-lose sign and the left one still counts as
        // attending.
        var (isLeftOut, isRightOut) = (isFreeWin && named != fight.leftPlayerKey, isFreeWin && named == fight.leftPlayerKey);
        SetMiddleObject(middle);
        leftPlayer.SetData(fight, data, isLeft: true, showDirectLose: isLeftOut, showAttend: !isLeftOut && middle != EMiddleShowType.BothLose);
        rightPlayer.SetData(fight, data, isLeft: false, showDirectLose: isRightOut, showAttend: !isRightOut && middle != EMiddleShowType.BothLose);

        var phase = data.GetTimeRule(EKnockoutFunction.Fight, fight.tier)!;
        txtTitle.Content = data.GetTitle(phase);
        // A decided match shows when its phase ends, any other when it starts. Both times belong
        // to the whole phase, not to the single match.
        txtTime.Content = fight.status > 0
            ? TextOf("Fight_EndBattleTime", DateText(phase.finishTime))
            : TextOf("Fight_StartBattleTime", DateText(phase.startTime));
        // The name is padded with spaces to stand apart inside the sentence, and Trim removes the
        // padding where the name comes first or last. An unknown player leaves a single space.
        txtAdditionalInfo.Content = textId is null ? "" : TextOf(textId, data.PlayerOf(named)?.tinyData is { } player ? $" {player.playerName} " : " ").Trim();
    }

    public void SetMiddleObject(EMiddleShowType type)
    {
        areaVersus.Active = type == EMiddleShowType.Versus;
        areaBothLose.Active = type == EMiddleShowType.BothLose;
        areaLeftWin.Active = type == EMiddleShowType.LeftWin;
        areaRightWin.Active = type == EMiddleShowType.RightWin;
    }

    public void OnClick_Confirm() => Screens.ClosePopupDirectly<KO_OneFightInfoPopup>();

    /// <returns>The sign between the sides, and the text below them if there is one.</returns>
    private static (EMiddleShowType Middle, string? TextId) Describe(KnockoutFightDBEntity fight)
    {
        // A match that was fought but whose replay is missing is no free win.
        var absence = fight.currentFightCount == 0 ? "FreeWinFromNotAttend" : null;
        // The order of the arms matters. A win counts as fought or unattended only if the losing
        // side has a player; LeftWin with an empty right side falls through to the arm for decided
        // matches and becomes a free win. Undecided matches are judged by their sides: one empty
        // and one filled is a free win, two empty ones have no winner, and a side still to be
        // determined gives Versus.
        return (fight.status, fight.leftPlayerStatus, fight.rightPlayerStatus) switch
        {
            (EKnockoutGameStatus.NoPlayerFight, _, _) => (EMiddleShowType.BothLose, "NoPlayerFight"),
            (EKnockoutGameStatus.Tie, _, _) => (EMiddleShowType.BothLose, null),
            (EKnockoutGameStatus.LeftWin, _, HasPlayer) => (EMiddleShowType.LeftWin, absence),
            (EKnockoutGameStatus.RightWin, HasPlayer, _) => (EMiddleShowType.RightWin, absence),
            (> 0, _, _) or (_, EmptyPlayer, HasPlayer) or (_, HasPlayer, EmptyPlayer) => (EMiddleShowType.Empty, "FreeWinFromOnePlayer"),
            (_, EmptyPlayer, EmptyPlayer) => (EMiddleShowType.BothLose, "NoPlayerFight_BeforeBattle"),
            _ => (EMiddleShowType.Versus, null),
        };
    }
}
