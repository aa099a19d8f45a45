/*
 * Takes requests to show or fetch what sticks to a token. The Show methods that take onFinish call
 * it before they return, so a caller waiting for it goes on at once; the Get methods give null.
 */
using Engine;

namespace ZarnGame;

/// <summary>What sticks to a token: frozen or secret, gods, vehicles, marks.</summary>
public partial class DisplayerHandler
{
    /// <summary>The mark of a secret, for a moment.</summary>
    public void SetSecret(BattleCharacter character) { }

    public void SetSpecialEffect(BattleCharacter character, ESpecialEffect effectName, bool isActive) { }

    /// <summary>
    /// onTrigger isn't called, so nothing that must happen may hang on it alone.
    /// </summary>
    public void ShowPossessGod(string? animName, BattleCharacter character, int buffId, Action<int>? onTrigger = null, Action? onFinish = null) => onFinish?.Invoke();

    /// <summary>
    /// Calls neither callback, unlike ShowPossessGod, and callers must cope with null.
    /// </summary>
    public SceneObject? GetPossessObject(string? animName, Transform parentTransform, Action<int>? onTrigger = null, Action? onFinish = null) => null;

    public void ShowPossessNoAnimObj(string? animName, BattleCharacter character, int buffId, Action<int>? onTrigger = null, Action? onFinish = null) => onFinish?.Invoke();

    public SceneObject? GetPossessNoAnimObject(string? animName, Transform parentTransform, Action<int>? onTrigger = null, Action? onFinish = null) => null;

    public void ShowPossessVehicle(string name, BattleCharacter character, int buffId) { }
}
