using Engine;

namespace ZarnGame.Battle;

/// <summary>What takes the whole screen for a moment.</summary>
public partial class DisplayerHandler
{
    [NotCopied] private CameraShake? cameraShake;

    /// <summary>Announcements say by this client's token who is friend and who is foe.</summary>
    public void InitialCutIn(bool useTop, BattleCharacter me)
    {
        if (!IsSelf(me) || !OverlapUIManager.HasInstance) return;
        CutinManager.Instance.GetCutinPanel(useTop).Initial(me, null);
        OverlapUIManager.Instance.GetPanel<UltimateCutInPanel>(EUIPanelType.CutIn).Initial(me, null);
    }

    /// <param name="onCutInOver">Called at once when nothing is announced; otherwise the announcement's own ways tell its end.</param>
    public void SetCutIn(CutInDA cmd, BattleCharacter caster, BattleCharacter? reciever, Action? onCutInOver)
    {
        var isDemo = ClientBattleControllerBase.Instance is { } battle && battle.GetConnectionType() is EBattleConnectionType.Demo;
        if (GameDefinitions.Instance.SHOW_CUTIN && !isDemo) CutinManager.Instance.AddCutin(cmd, caster, reciever);
        else onCutInOver?.Invoke();
    }

    /// <summary>Finds what lets the battle's camera shake.</summary>
    public void InitCameraShake()
    {
        if (cameraShake == null && ClientBattleControllerBase.Instance is { transCamera: { } camera }) cameraShake = camera.GetComponent<CameraShake>();
    }

    public void SetCameraShake()
    {
        if (cameraShake != null) cameraShake.StartCameraShake();
    }

    public void SetCameraShake(float shakeTime, float shakeLevel, float shakeFps)
    {
        if (cameraShake != null) cameraShake.StartCameraShake(shakeTime, shakeLevel, shakeFps);
    }
}
