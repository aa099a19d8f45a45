using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Celebrates a newly reached arena: the rating bar runs full, and the old arena's map gives way to the new one.</summary>
public class ArenaLevelUpAlertPanelNew : UIPopupBase, IArenaLevelUpAlert
{
    private const EArenaType Ladder = EArenaType.Standard;

    /// <summary>Set when the player has been shown the whole ladder.</summary>
    private const string LadderSeenFlag = "Unlock_Arena";

    public float progressTime = 1;

    [Part] private LocalizationWithParam beforeArenaLvText = null!;
    [Part] private LocalizationWithParam afterArenaLvText = null!;
    [Part] private Image mapImageBefore = null!;
    [Part] private Image mapImageAfter = null!;
    [Part] private NotFilledImgProgressBarPanel eloPanel = null!;
    [Part] private Animator anim = null!;
    [Part] private SceneObject OKButton = null!;
    [NotCopied] private int beforeLv;
    [NotCopied] private int afterLv;
    [NotCopied] private int afterELO;
    [NotCopied] private Action? ClickOKCallback;
    [NotCopied] private Action? LeaveInfoCallback;

    public override bool AutoHideByBlackBackground => false;

    /// <summary>Its owner still calls it after it has closed, so it must survive the clean-up.</summary>
    public override bool isImportant => true;

    public void Init(int beforeELO, int afterELO, Action onOk, Action onLeave)
    {
        ClickOKCallback = onOk;
        LeaveInfoCallback = onLeave;
        this.afterELO = afterELO;
        beforeLv = Ladder.LevelOf(beforeELO);
        afterLv = Ladder.LevelOf(afterELO);
        beforeArenaLvText.Init($"{beforeLv}");
        afterArenaLvText.Init($"{afterLv}");
        mapImageBefore.Sprite = Ladder.MiniMapOf(beforeLv);
        mapImageAfter.Sprite = Ladder.MiniMapOf(afterLv);
        OKButton.Active = false;
    }

    public void StartAnim()
    {
        AudioManager.Instance.PlaySound("ArenaLvUp");
        runningCoroutines.Add(StartRoutine(RunBar()));
    }

    public void ExchangeMap() => new RatingBar(eloPanel, Ladder).Show(afterELO, afterELO);

    public void AnimFinish() => OKButton.Active = true;

    public override void OnPress_SmartphonePrev()
    {
        if (OKButton.Active) OnClick_ShowArenaLevelUpInfoPanel();
    }

    public void OnClick_ShowArenaLevelUpInfoPanel() => Screens.ClosePopupDirectly<ArenaLevelUpAlertPanelNew>(ClickOKCallback);

    public void OnClick_Quit() => Screens.ClosePopupDirectly<ArenaLevelUpAlertPanelNew>();

    public void AfterAirplaneShowOver()
    {
        var onLeave = LeaveInfoCallback;
        // They hold the whole battle, and this popup stays loaded.
        ClickOKCallback = null;
        LeaveInfoCallback = null;
        if (Player.HasFlag(LadderSeenFlag))
        {
            ArenaLevelUpInfoPanel.Open(afterLv, onLeave);
            return;
        }
        // Now, because the player can leave the panel by many ways.
        new SetPlayerFlagRequestAndResponseHandler(LadderSeenFlag, "true").Send();
        ArenaLevelUpInfoPanel.Open(afterLv, onLeave, sweeps: true);
    }

    private IEnumerator RunBar()
    {
        var (start, end) = (Ladder.RowOf(beforeLv).minELO, Ladder.RowOf(afterLv).minELO);
        for (var time = 0f; time < progressTime; time += Clock.FrameTime)
        {
            eloPanel.UpdateBar((int)float.Lerp(start, end, time / progressTime), end, baseNumerator: start);
            yield return null;
        }
        eloPanel.UpdateBar(end, end, baseNumerator: start);
        anim.SetTrigger("StartAnim");
    }
}

/// <summary>Passes the events of the maps' animation on to the alert.</summary>
public class ArenaLevelUpAnimPanel : Component
{
    private ArenaLevelUpAlertPanelNew panel => GetComponentInParent<ArenaLevelUpAlertPanelNew>()!;

    public void ExchangeMap() => panel.ExchangeMap();

    public void AnimFinish() => panel.AnimFinish();
}
