using Engine;

namespace ZarnGame.Client;

/// <summary>Explains a campaign's quest with an animation. The button waits until that has played once.</summary>
public class MissionOneButtonPopUpPanel : AnimOneButtonPanel
{
    [NotCopied] public MissionExcelEntity? missionExcel;

    /// <summary>The animation was in place already when the popup opened.</summary>
    [NotCopied] public bool hasAlreadyInit;

    public void SetData(MissionExcelEntity? mission, string description)
    {
        InitPanel(description);
        missionExcel = mission;
        LoadMissionAnim();
    }

    public void LoadMissionAnim()
    {
        if (missionExcel is not { missionAnimPrefab: var animName }) return;
        hasAlreadyInit = animName != "" && animName == storedAnimName;

        // Without an animation nothing would ever enable the button.
        btn.SetInteractableAndGrey(hasAlreadyInit || animName == "");
        if (!hasAlreadyInit) LoadAnim(storedAnimName = animName);
    }
}
