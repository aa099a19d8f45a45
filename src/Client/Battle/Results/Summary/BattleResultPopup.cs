using System.Collections.Frozen;
using System.Reflection;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Closes a battle: win, loss or draw, the player's life and rating, the rewards, and the way back to the lobby.
/// The popups of special modes derive from it and claim their modes with <see cref="ResultOfAttribute"/>.
/// </summary>
public partial class BattleResultPopup : UIPopupBase, IClickHandler
{
    /// <summary>The battle's history can still be read, above the hero and the confetti.</summary>
    private const int HistoryOrder = 8;

    /// <summary>Stands for the winning team if the player has left before the end, which counts as a defeat. -1 would be a draw.</summary>
    private const int AnotherTeam = -2;

    private static readonly FrozenDictionary<EGameMode, Type> ByMode = typeof(BattleResultPopup).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(BattleResultPopup)))
        .SelectMany(static type => (type.GetCustomAttribute<ResultOfAttribute>()?.Modes ?? []).Select(mode => KeyValuePair.Create(mode, type)))
        .ToDictionary().ToFrozenDictionary();

    /// <summary>Everything but the post-battle bar; switched on when the bar has gone.</summary>
    [Part] public SceneObject resultRoot = null!;
    [Part] public PostBattleBar postBar = null!;
    [Part] public BattleResultPlayerInfo selfInfo = null!;
    [Part] public SceneObject tiePanel = null!;
    [Part] public SceneObject OKBtn = null!;
    [Part] public SceneObject SkipBtn = null!;
    [Part] public SceneObject nextGameBtn = null!;
    [Part] private CanvasGroup nextGameGroup = null!;

    /// <summary>Beside "Play again" while another victory would bring no chest.</summary>
    [Part] public SceneObject chestsFullHint = null!;
    [Part] public Text rewardInfoText = null!;
    public LocalizationWithParam? gameModeText;
    public LocalizationWithParam? totalTurnsText;
    public LocalizationWithParam? totalTimeText;
    public List<SceneObject> winObjects = [];
    public List<SceneObject> loseObjects = [];
    public List<SceneObject> tieObjects = [];

    /// <summary>Stored before <see cref="Init"/>; <c>null</c> in local battles.</summary>
    [NotCopied] public FinishBattleEvent? finishBattleEvent;

    /// <summary>The rating changes of a watched battle, by player key.</summary>
    [NotCopied] public Dictionary<string, PlayerELOChange>? playerELOChangeForInspect;

    /// <summary>The finish event came with a resume, because the battle had ended before the player was back.</summary>
    [NotCopied] public bool isRecconnectControllerCalled;

    [NotCopied] protected readonly List<PlayerBase> rivals = [];
    [NotCopied] protected EGameMode savedGameMode;
    [NotCopied] protected BattleModel? savedBattleModel;
    [NotCopied] protected EBattleResultForUI displayType;
    [NotCopied] protected PlayerBase? selfPlayerBase;
    [NotCopied] protected bool isSpectated;

    public override bool isImportantDurringBattle => true;

    public override bool AutoHideByBlackBackground => false;

    /// <summary>The result popup of a game mode, loaded but not shown.</summary>
    public static BattleResultPopup Of(EGameMode mode) => Load(ByMode.GetValueOrDefault(mode, typeof(BattleResultPopup)));

    public static BattleResultPopup Of(ClientBattleControllerBase battle) => battle.ResultType is { } own ? Load(own) : Of(battle.battleSetting.gameMode);

    private static BattleResultPopup Load(Type type) => (BattleResultPopup)Screens.GetPanel(type, EUIPanelType.Popup);

    /// <param name="gameOverDA"><c>null</c> if the player has left before the end.</param>
    public virtual void Init(ClientBattleControllerBase controller, GameOverDA? gameOverDA)
    {
        InitCommon(controller, gameOverDA);
        SetData(controller, gameOverDA);
        clickToClose = true;
    }

    protected virtual void SetData(ClientBattleControllerBase controller, GameOverDA? gameOverDA) => SetData(controller, gameOverDA?.winnerRace ?? AnotherTeam);

    protected virtual void SetData(ClientBattleControllerBase controller, int winnerRace)
    {
        var model = controller.dataModel;
        // A spectator sees the result from the winner's side.
        var self = selfPlayerBase = controller.GetSelfPlayerBase() ?? model.players.Find(player => player.info.belongRace == winnerRace) ?? model.players[0];
        displayType = self.ResultFor(winnerRace);
        // Comfort is for those who have fought.
        rewardInfoText.Object.Active = displayType != EBattleResultForUI.Win && !isSpectated;
        rewardInfoText.Content = Comfort(model, winnerRace);
        SetWinLoseObjects();
        SetHeadlineOfWin(isSpectated
            ? ReplayTexts.Get("Wins", Text.Escape(self.info.playerAccountName))
            : Localizer.GetLocalization("BattleResultText", "Win"));
        SetButtons(model);
        selfInfo.SetLadder(controller.battleSetting.arenaType);
        selfInfo.SetData(
            self, finishBattleEvent, isSelf: true, isLoser: winnerRace != self.info.belongRace, isDraw: winnerRace == -1,
            playerELOChangeForInspect?.GetValueOrDefault(self.info.playerAccountId));
        SetResultActions([selfInfo]);
    }

    /// <summary>Among several rivals, the bar that went before doesn't tell who has won.</summary>
    private static string Comfort(BattleModel model, int winnerRace)
    {
        if (winnerRace == -1) return Localizer.GetLocalization("BattleResultText", "Rematch");
        var winners = model.players.FindAll(player => player.info.belongRace == winnerRace);
        return model.players.Count > 2 && winners is [var winner]
            ? ReplayTexts.Get("Wins", Text.Escape(winner.info.playerAccountName))
            : Localizer.GetLocalization("BattleResultText", "NextTime");
    }

    /// <summary>Opens the popup with the post-battle bar in front; the result follows when the bar has gone.</summary>
    /// <param name="onShown">Called when the bar covers the stage.</param>
    public void ShowPostBar(Action? onShown)
    {
        Open();
        postBar.setCanvasOrder(getNowCanvasOrder() + 1);
        postBar.Show(onShown);
    }

    /// <summary>Opens the popup and starts the result at once.</summary>
    public void ShowWithoutPostBar()
    {
        Open();
        StartAnim();
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        if (Screens.FindLoaded(nameof(BattlePopupInfoPanel)) is BattlePopupInfoPanel info) info.HideAllPanel();
    }

    public override void OnHide()
    {
        base.OnHide();
        // Figures don't fade with the canvas.
        populateSelfCharPlace.RemoveAllChilds();
        ClearAfterClose();
    }

    public override void OnPress_SmartphonePrev()
    {
        if (OKBtn.ActiveInHierarchy) OnClick_BackToMenu();
    }

    /// <summary>Forgets the previous battle, and fills the bar and the texts that every mode has.</summary>
    protected void InitCommon(ClientBattleControllerBase controller, GameOverDA? gameOverDA)
    {
        postBar.Init(controller, gameOverDA, this);
        InitialClear();
        // The celebration would cover it, and the rewards come where it lay.
        if (BattleHistoryPopup.Shown is { } history) history.Close();
        savedGameMode = controller.battleSetting.gameMode;
        isSpectated = controller.IsSpectated;
        savedBattleModel = controller.dataModel;
        if (gameModeText != null) gameModeText.Init(controller.battleSetting.Title);
        SetTurnText(controller.dataModel.turnCount);
        SetGameTimeText(controller.GetGameTime());
    }

    protected void InitialClear()
    {
        rewardRoot.RemoveAllChilds();
        rivals.Clear();
        rows = [];
        counter = 0;
        alreadyShowReward = animationAlreadyShow = needShowAirplaneAnim = clickToClose = false;
        resultRoot.Active = tiePanel.Active = rewardTitle.Active = populateSelfCharPlace.Object.Active = false;
    }

    protected void ClearAfterClose()
    {
        finishBattleEvent = null;
        playerELOChangeForInspect = null;
        AfterAirplane = null;
        popupState = 0;
    }

    /// <summary>Whoever gives up before the first turn does so in round 1.</summary>
    protected void SetTurnText(int turns)
    {
        if (totalTurnsText != null) totalTurnsText.Init($"{Math.Max(1, turns)}");
    }

    protected void SetGameTimeText(TimeSpan duration)
    {
        if (totalTimeText != null) totalTimeText.Init(TimeControl.GetTimeFormat0(duration));
    }

    private void SetHeadlineOfWin(string text)
    {
        foreach (var part in winObjects)
        {
            if (part.GetComponent<Text>() is { } word) word.Content = text;
        }
    }

    protected void SetWinLoseObjects()
    {
        foreach (var part in winObjects) part.Active = displayType == EBattleResultForUI.Win;
        foreach (var part in loseObjects) part.Active = displayType == EBattleResultForUI.Lose;
        foreach (var part in tieObjects) part.Active = displayType == EBattleResultForUI.Draw;
    }

    protected void SetButtons(BattleModel model)
    {
        rivals.Clear();
        rivals.AddRange(model.players.Where(static player => player.info.playerAccountId != Player.playerDBEntity?.PlayerKey));
        SetBtnBeforeAnimation();
    }

    protected void SetBtnBeforeAnimation() => SkipBtn.Active = OKBtn.Active = nextGameBtn.Active = chestsFullHint.Active = false;

    protected void SetBtnAfterAnimation()
    {
        SkipBtn.Active = false;
        OKBtn.Active = true;
        clickToClose = false;
        nextGameBtn.Active = savedGameMode == EGameMode.PvP && finishBattleEvent is not null;
        // Whoever clicks the result away doesn't want another battle.
        nextGameGroup.TakesRunsFrom = Clock.RealTime;
        chestsFullHint.Active = nextGameBtn.Active && AreChestSlotsFull();
        OfferHistory();
    }

    protected void OfferHistory()
    {
        if (BattleHistoryPopup.Shown is { } history) history.MoveOntoResult(getNowCanvasOrder() + HistoryOrder);
    }

    private void Open()
    {
        animationAlreadyShow = true;
        Screens.PopupDirectly(GetType());
        // The bar inside it can only be animated while it is on.
        container!.Active = true;
    }
}
