namespace ZarnGame;

/// <summary>What takes the whole screen for a moment.</summary>
public partial class DisplayerHandler
{
    public void SetCutIn(bool useTop, CutInDA cmd, BattleCharacter caster, BattleCharacter? reciever, Action? onCutInOver) => onCutInOver?.Invoke();

    public void InitCameraShake() { }

    public void SetCameraShake() { }

    public void SetCameraShake(float shakeTime, float shakeLevel, float shakeFps) { }
}
