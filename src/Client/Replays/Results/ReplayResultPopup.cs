/*
 * Shows how a replay ended. Init has to run before the popup is shown: it stores the source and
 * the final model, finds the winner, builds either the player blocks or the solo score, and sets
 * the state before the ending. When the show animation is over, Roll runs the numbers and finishes
 * with ShowEnding(true); OnClick_Skip reaches the same state at once. Subclasses add their part
 * through ShowModeResult, which ShowEnding calls in both states.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Closes a replay: life and rating of every player roll to their final values, and the winner cheers.</summary>
public class ReplayResultPopup : UIPopupBase
{
    [Part] public BattleResultPlayerInfo battleResultPlayerInfoPre = null!;
    [Part] public FairFightResultPlayerInfo battleResultPlayerInfoPre_FairFight = null!;
    /// <summary>The first player's team stands on the left.</summary>
    [Part] public Transform leftRoot = null!;
    [Part] public Transform rightRoot = null!;
    [Part] public Transform winnerPlace = null!;
    [Part] public SceneObject winnerStand = null!;
    [Part] public Text headlineText = null!;
    [Part] public SceneObject tiePanel = null!;
    [Part] public Text gameModeText = null!;
    [Part] public LocalizationWithParam totalTurnsText = null!;
    [Part] public LocalizationWithParam totalTimeText = null!;
    [Part] public ReplayReactions reactions = null!;
    [Part] public BattleRewardPre_Replay battleRewardPre_Replay = null!;
    [Part] public SceneObject OKBtn = null!;
    [Part] public SceneObject SkipBtn = null!;
    /// <summary>Takes the players' place in the solo event, where only points count.</summary>
    [Part] public SceneObject scoreArea = null!;
    [Part] public SingleModeResult_RuleRegion ruleRegion = null!;
    [Part] public UI_ScrollingNumber totalPointText = null!;

    [NotCopied] private readonly List<BattleResultPlayerInfo> blocks = [];
    [NotCopied] private ReplaySource source = null!;
    [NotCopied] private BattleModel modelAtEnd = null!;
    /// <summary><c>null</c> after a draw.</summary>
    [NotCopied] private PlayerBase? winner;
    /// <summary>
    /// Set only for the solo event, by SetData_SingleMode; Roll and OnClick_Skip bring the text up
    /// to it.
    /// </summary>
    [NotCopied] private long totalPoints;
    /// <summary>
    /// Set by the first roll or by a skip, and cleared only by Init, so the numbers roll at most
    /// once for each Init.
    /// </summary>
    [NotCopied] private bool animationAlreadyShow;

    /// <summary>
    /// Counts different races, not players: a duel between two races is a team battle too, while
    /// four players of four races are not.
    /// </summary>
    private bool IsTeamBattle => modelAtEnd.players.DistinctBy(static player => player.info.belongRace).Count() == 2;

    public override bool isImportantDurringBattle => true;

    public override bool AutoHideByBlackBackground => false;

    /// <param name="finalModel">The battle at its end.</param>
    public void Init(ReplaySource played, BattleModel finalModel)
    {
        source = played;
        modelAtEnd = finalModel;
        var header = source.completeReplay.recordBase;
        gameModeText.Content = source.MakeSetting().Title;
        totalTurnsText.Init($"{header.endGameTurn}");
        totalTimeText.Init(TimeControl.GetTimeFormat0(header.finishTime - header.startTime));
        reactions.SetData(source.simpleReplay);
        battleRewardPre_Replay.SetData(OnClick_Replay);
        leftRoot.RemoveAllChilds();
        rightRoot.RemoveAllChilds();
        blocks.Clear();
        var winnerRace = source.completeReplay.GetWinnerRace();
        // Finds the first player of the winning race, so after a team battle the headline and the
        // figure show that one member. No match leaves null, which the popup treats as a draw.
        winner = finalModel.players.Find(player => player.info.belongRace == winnerRace);
        scoreArea.Active = source.singleEvent is not null;
        if (scoreArea.Active) SetData_SingleMode(finalModel);
        else SetData_Replay(finalModel);
        animationAlreadyShow = false;
        // Comes last because it reads the winner, the source and the final model that were set
        // above.
        ShowEnding(false);
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        if (animationAlreadyShow) return;
        animationAlreadyShow = true;
        runningCoroutines.Add(StartRoutine(Roll()));
    }

    public override void OnHide()
    {
        base.OnHide();
        // Figures don't fade with the canvas.
        winnerPlace.RemoveAllChilds();
    }

    public override void OnPress_SmartphonePrev()
    {
        // The back key does nothing until the ending has made the OK button visible.
        if (OKBtn.Active) OnClick_BackToMenu();
    }

    public void OnClick_Skip()
    {
        // Roll has to stop first, or it would go on to scroll the ratings after the skip.
        StopAllRunningCoroutines();
        // Keeps the roll from starting if the skip comes before the show animation is over.
        animationAlreadyShow = true;
        foreach (var block in blocks) block.SkipScrollingAnim();
        totalPointText.SetNumberForce(totalPoints);
        ShowEnding(true);
    }

    public void OnClick_BackToMenu() => BattleBridgeController.Instance.FinishReplay(this);

    public void OnClick_Replay() => BattleBridgeController.Instance.StartReplay(source);

    /// <summary>Shows what a game mode adds to the result.</summary>
    /// <param name="finalModel"><c>null</c> while the numbers are still rolling.</param>
    protected virtual void ShowModeResult(ReplaySource played, BattleModel? finalModel) { }

    private void SetData_Replay(BattleModel model)
    {
        var (record, players) = (source.completeReplay, model.players);
        // The rows of an unrated battle have no rating afterwards.
        var isRated = record.players.Values.Any(static row => row.afterELO > 0);
        var isFair = record.recordBase.gameMode is EGameMode.PvPFreindFairFight or EGameMode.PvPFairFight or EGameMode.KnockoutFairFight;
        // Rows and players are paired by position, so both must be in the same order; a surplus on
        // either side is dropped.
        foreach (var (player, row) in players.Zip(record.players.Values))
        {
            // In a team battle the first player's allies stand on the left. Otherwise seats
            // alternate: of four players, 0 and 2 go left, 1 and 3 go right.
            var isLeft = IsTeamBattle ? player.IsAllyOf(players[0]) : player.playerIndex % 2 == 0;
            var block = SceneObject.Instantiate(isFair ? battleResultPlayerInfoPre_FairFight : battleResultPlayerInfoPre, isLeft ? leftRoot : rightRoot);
            block.Object.Active = true;
            block.SetData_Replay(player, row, isLeft, isDraw: winner is null, record.recordBase.arenaType, isRated);
            if (!IsTeamBattle) block.ShowSeatColor(player.playerIndex);
            if (record.recordBase.gameMode == EGameMode.GuildBossFight) block.HideRating();
            blocks.Add(block);
        }
    }

    private void SetData_SingleMode(BattleModel model)
    {
        // The points belong to the last player who isn't an AI; without one, the rule region gets
        // index -1.
        var scorer = model.players.FindLast(static player => !player.info.isAI);
        totalPoints = ruleRegion.InitRule(model, scorer?.playerIndex ?? -1, source.singleEvent);
        totalPointText.SetNumberForce(0);
    }

    private IEnumerator Roll()
    {
        var step = battleResultPlayerInfoPre.textScrollingTime;
        foreach (var block in blocks) block.ScrollingTextStep1();
        if (scoreArea.Active)
        {
            totalPointText.SetAnimationTime(step, 0);
            totalPointText.SetNumber(totalPoints);
        }
        // The ratings start only after the first step has had its time. The ending then appears at
        // once, without waiting for them.
        yield return Wait.Seconds(step);
        foreach (var block in blocks) block.ScrollingELO();
        ShowEnding(true);
    }

    private void ShowEnding(bool isShown)
    {
        SkipBtn.Active = !isShown;
        // Called in both states, so a subclass can clear its part while the numbers roll and fill
        // it at the end.
        ShowModeResult(source, isShown ? modelAtEnd : null);
        OKBtn.Active = battleRewardPre_Replay.Object.Active = isShown;
        tiePanel.Active = isShown && winner is null;
        winnerStand.Active = winner is not null;
        // Pedestals go by player index and are only set outside team battles; a team's winner
        // keeps the sprite that is there.
        if (winner is not null && !IsTeamBattle)
            winnerStand.GetComponent<Image>()!.Sprite = StaticDataGetter.LoadSpriteInAtlas("Sprite/Results/", $"Pedestal{winner.playerIndex}");
        headlineText.Content = !isShown ? "" : winner is null ? Localizer.GetLocalization("BattleResultText", "Draw")
            : ReplayTexts.Get("Wins", Text.Escape(winner.info.playerAccountName));
        // Clears the place in both states, so a reused popup never shows the figure of an earlier
        // result beside the new one.
        winnerPlace.RemoveAllChilds();
        if (isShown && winner is not null && ScreenFigure.Create(winner, winnerPlace, getNowCanvasOrder()) is { } figure) figure.animator!.SetTrigger("Win");
    }
}
