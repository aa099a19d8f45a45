/*
 * Loads the state of the war and lays its stages out on the map. Every opening runs Refresh, which
 * hides the old stages and sends a chain of requests through the controller; SetStage is the last
 * callback and fills the map. Each stage gets StopParticleSystem as a delegate, so that one stage
 * can switch off the close-race marks of them all.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The map of the territory war, with one <see cref="TerritoryObject"/> for each stage.</summary>
public class TerritoryFightPanel : UIPanelBase
{
    [Part] public Image mapImage = null!;
    [Part] public CountDownClockUI clockUI = null!;
    [Part] public SceneObject connectingImage = null!;
    [Part] public TerritoryObject territoryPattern = null!;

    [NotCopied] public readonly List<TerritoryObject> storedTerritory = [];

    private static TerritoryController controller => TerritoryController.Instance;

    public override void OnShow()
    {
        base.OnShow();
        Refresh();
    }

    public override void OnPress_SmartphonePrev() => OnClick_BackButton();

    public void Refresh()
    {
        Screens.HideAllUIBase<UIBarBase>();
        // Comes before the check for a running war, so that without one no stages of an earlier
        // visit remain.
        HideStage();
        if (ActivityViews.RunOf(EUnionActivityType.TerritoryFightEvent) is not { } run) return;

        connectingImage.Active = true;
        clockUI.Follow(run);
        // Each request starts in the callback of the one before, so the stages are drawn once,
        // with all four answers in.
        controller.RequestActivityInfo(run.Key, () =>
            controller.RequestUnionRecord(() => controller.RequestUnionMemberScore(selfOnly: true, () => controller.Request1stRecord(SetStage))));
    }

    /// <summary>The flames would shine through popups, so these switch them off while they are open.</summary>
    public void StopParticleSystem(bool show)
    {
        // Popups keep this method as a delegate, so the call can come when the panel is already
        // gone.
        if (this == null) return;
        foreach (var territory in storedTerritory) territory.ShowRankAreCloseUI(show);
    }

    public void HideObjectRankCloseUI() => StopParticleSystem(show: false);

    public void OnClick_BackButton() => Screens.GoBack(this);

    public void OnClick_EventInformation()
    {
        Screens.GetPopup<TerritoryEventInfoPopup>().SetDelegate(StopParticleSystem);
        Screens.PopupDirectly<TerritoryEventInfoPopup>();
    }

    private void HideStage()
    {
        foreach (var territory in storedTerritory) territory.Object.Active = false;
    }

    private void SetStage()
    {
        if (this == null) return;
        connectingImage.Active = false;
        if (controller.eventData is not { MainExcelEntity: { } main } war) return;

        mapImage.Sprite = StaticDataGetter.GetBattleIsland(main.mapImage);
        // Pairs the first key with the first position and so on, and ends with the shorter list:
        // five keys and four positions give four stages.
        storedTerritory.Fill(territoryPattern, [.. war.StageKeys.Zip(main.StagePosition)], (territory, stage) =>
        {
            territory.Object.Rect.AnchoredPosition = new(stage.Second.X, stage.Second.Y);
            territory.ToggleParticleSystem = StopParticleSystem;
            territory.SetData(controller, stage.First);
        });
    }
}
