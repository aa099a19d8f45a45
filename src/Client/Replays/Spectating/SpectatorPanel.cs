using Engine;

namespace ZarnGame.Client;

/// <summary>What the screens of a replay and of a watched battle share: the players' blocks, their cards, and explanations of what is held.</summary>
public abstract partial class SpectatorPanel : UIPanelBase, IBattleInputReciever
{
    private const float FadeTime = 0.25f;
    private const float ScaleAmongFour = 0.7f;

    /// <summary>Everything on the screen; off until the players are seated.</summary>
    [Part] public CanvasGroup content = null!;
    [Part] public ReplayBattlePlayerInfoRootPanel playerInfoRootPanel = null!;
    /// <summary>Patterns for the left and the right side. Further players' copies stack above the first.</summary>
    [Part] public List<SpectatorCardPanel> cardPanelPatterns = [];

    /// <summary>By player index.</summary>
    [NotCopied] private readonly List<SpectatorCardPanel> cardPanels = [];
    [NotCopied] private readonly SpectatorPointer pointer = new();

    /// <summary>The panel has gone for the battle's last moments.</summary>
    [field: NotCopied]
    public bool hasPlayedEnd { get; private set; }

    public override bool isImportantDurringBattle => true;

    /// <summary>The current battle's players are known.</summary>
    [field: NotCopied]
    protected bool IsSeated { get; private set; }

    /// <returns><c>null</c> for a battle that is played at this device.</returns>
    public static SpectatorPanel? Of(BattleController? battle) =>
        battle?.playerInputs.GetValueOrDefault(0) is SpectatedBattleInput seat ? seat.reciever as SpectatorPanel : null;

    public SpectatorCardPanel CardsOf(int playerIndex) => cardPanels[playerIndex];

    public void Anim_ShowPanel()
    {
        hasPlayedEnd = false;
        Fade(1);
    }

    public void Anim_HidePanel()
    {
        if (hasPlayedEnd) return;
        hasPlayedEnd = true;
        CutinManager.Instance.HideCutin();
        Fade(0);
    }

    public override void OnHide()
    {
        base.OnHide();
        pointer.Forget();
    }

    /// <summary>The battle knows its players now: at its start, or after it has been rebuilt.</summary>
    protected virtual void SetUp(ClientBattleControllerBase battle)
    {
        var players = battle.runtimeModel.players;
        content.Object.Active = IsSeated = true;
        playerInfoRootPanel.Init();
        playerInfoRootPanel.Init(players);
        playerInfoRootPanel.Refresh(battle.runtimeModel.currentPlayerIndex);
        while (cardPanels.Count < players.Count)
        {
            var pattern = cardPanelPatterns[cardPanels.Count % cardPanelPatterns.Count];
            cardPanels.Add(SceneObject.Instantiate(pattern, pattern.Transform.Parent));
        }
        foreach (var (index, cards) in cardPanels.Index())
        {
            cards.Object.Active = index < players.Count;
            if (index < players.Count) cards.SetData(battle, players[index], content.Transform);
        }
        foreach (var pattern in cardPanelPatterns) pattern.Transform.Parent!.LocalScale = new(players.Count > 2 ? ScaleAmongFour : 1);
        BattleHistoryPopup.OfferFor(battle);
        if (battle.isReconnectController) content.Alpha = 1;
        Anim_ShowPanel();
    }

    /// <summary>Refreshes what belongs to no single player.</summary>
    protected virtual void RefreshShared(ClientBattleControllerBase battle, EUIType parts)
    {
        if (parts.HasFlag(EUIType.Info)) playerInfoRootPanel.Refresh(battle.runtimeModel.currentPlayerIndex);
        if (parts.HasFlag(EUIType.GameOver)) Anim_HidePanel();
    }

    protected override void OnFrame()
    {
        if (!IsOpen) return;
        if (Of(ClientBattleControllerBase.Instance) != this)
        {
            IsSeated = false;
            Hide();
        }
        else if (IsSeated && !hasPlayedEnd && Screens.currentPopup == null) pointer.Read();
        else pointer.Forget();
    }

    private void Fade(float alpha)
    {
        content.Object.KillTweens();
        content.BlocksHits = alpha > 0;
        content.TweenAlpha(alpha, FadeTime);
    }
}
