namespace ZarnGame.Battle;

/// <summary>Announces in a row of its own what players do: cards, skills, wonders and gods.</summary>
public class CutinManager : Singleton<CutinManager>
{
    /// <param name="useTop">For those who only watch.</param>
    public NewCutInPanel GetCutinPanel(bool useTop) => useTop
        ? OverlapUIManager.Instance.GetPanel<NewCutInPanel>()
        : OverlapUIManager.Instance.GetPanel<Multi_NewCutInPanel>();

    /// <summary>Only some kinds of battles have announcements.</summary>
    public void AddCutin(CutInDA da, BattleCharacter caster, BattleCharacter? receiver)
    {
        if (ClientBattleControllerBase.Instance is not { } controller) return;
        if (!GameDefinitions.Instance.SHOW_CUTIN_GAME_MODE.Contains(controller.battleSetting.gameMode)) return;

        GetCutinPanel(controller.USE_TOP_CUT_IN).AddCutIn(isPlayerAddressed: !controller.IsSpectated, da, caster, receiver);
    }

    /// <summary>For news that answer no click: a toast would lie over the hand.</summary>
    public void Tell(string text)
    {
        if (ClientBattleControllerBase.Instance is { } controller) GetCutinPanel(controller.USE_TOP_CUT_IN).AddText(text);
    }

    public void HideCutin()
    {
        var manager = OverlapUIManager.Instance;
        if (manager.IsPanelExist<NewCutInPanel>()) manager.HideCutIn<NewCutInPanel>();
        if (manager.IsPanelExist<Multi_NewCutInPanel>()) manager.HideCutIn<Multi_NewCutInPanel>();
    }
}
