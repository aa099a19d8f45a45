namespace ZarnGame;

/// <summary>What the interface does around a battle.</summary>
public partial class OverlapUIManager
{
    /// <summary>Nothing is loaded ahead: each screen comes when it is first shown.</summary>
    public void Init(bool shouldLoadMain) { }

    /// <summary>Fills the popups that let players and wonders be chosen. They stay hidden.</summary>
    /// <param name="notAllowWonderShowLvRequirementError">Wonders that the arena forbids tell the arena that unlocks them.</param>
    public void InitPanelAtGameStart(BattleModel dataModel, bool notAllowWonderShowLvRequirementError)
    {
        GetPopup<PlayerSelectPanel>().InitPlayersData(dataModel.players);
        GetPopup<BattleWonderBuildPanel>().Init(WonderActionGetter.Instance.getAllowWonderType(dataModel.arenaData), notAllowWonderShowLvRequirementError);
    }

    /// <summary>In a lesson, shows what its step asks for instead of the refused input.</summary>
    public void ShowForceActionHint(GameOPResultCode resultCode, float time, EForceHintType forceHintType)
    {
        if (ClientCustomizedBattleController.SpecificInstance is not { GetIsForceAction: true } lesson) return;
        // Lessons with a class of their own have their own hints.
        if (lesson.GetType() != typeof(ClientCustomizedBattleController)) return;
        if (forceHintType == EForceHintType.HintSlot && QuibSlotController.instance is { } marks) marks.SetArrowOnSlot(lesson.CurrentForceSlot);
        if (forceHintType != EForceHintType.HintCard) return;
        GetPanel<BattleInputPanel1>().handPanelV3.ShowForceCard(lesson.CurrentForceHandCard, lesson.CurrentForceSlotCard);
        ShowLifeTimeMessage(resultCode.getDisplayString(), time);
    }

    /// <summary>Clears away what belongs to the battle that has ended.</summary>
    public void CloseAllBattleRelatedUI()
    {
        if (Object.World.FindComponent<DisplayerHandler>() is { } displays) displays.OnGameFinish();
        ClosePopupDirectly(nameof(BattleOptionPanel));
        Hide(nameof(BattleInputPanel1));
        HideAllUIBase<UIBarBase>();
        HideAllUIBase<UICutInBase>();
    }

    /// <summary>A chest of the player counts down.</summary>
    public static bool CheckSomeChestIsCounting() =>
        ClientDataController.Instance.fromServerData.playerData.playerChest?.Values.Any(static chest => chest.IsOpening) ?? false;

    /// <summary>Loads the panels behind the lobby's bottom bar, so that each opens at once.</summary>
    public void LoadAllMainPanel()
    {
        foreach (var type in MainPanels()) GetPanel(type);
    }

    public void DeleteAllMainPanel()
    {
        foreach (var type in MainPanels()) DeleteUiPanel(type);
    }

    private static IEnumerable<Type> MainPanels() => ElementClasses.WithRole(ScreenRoles.MainTab);
}

public enum EForceHintType
{
    None = 0,
    HintCard = 1,
    HintSlot = 2,
}
