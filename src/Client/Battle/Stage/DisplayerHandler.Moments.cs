using Engine;

namespace ZarnGame;

/// <summary>What takes the whole screen for a moment.</summary>
public partial class DisplayerHandler
{
    [NotCopied] private CameraShake? cameraShake;

    /// <summary>This client's player is the one whom cut-ins show.</summary>
    public void InitialCutIn(bool useTop, BattleCharacter me) { }

    public void SetCutIn(bool useTop, CutInDA cmd, BattleCharacter caster, BattleCharacter? reciever, Action? onCutInOver) => onCutInOver?.Invoke();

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
