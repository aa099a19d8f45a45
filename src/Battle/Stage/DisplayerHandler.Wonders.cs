/*
 * Plays an effect while the wonders that didn't cause it are moved to the back layer. Both
 * SetWonderEffect overloads first send the others back, then start the effect with the action from
 * Recover as its end, which returns the wonders to the middle.
 */
using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>Effects of wonders, during which the other wonders step back.</summary>
public partial class DisplayerHandler
{
    public void SetWonderEffect(TriggerEvent trigger, Vector3 realPosition, WonderBehavior? triggerWonder, Dictionary<int, WonderBehavior> allWonder,
        Action<int>? onTrigger = null, Action? onFinish = null)
    {
        SetWonderLayerToBack(triggerWonder, allWonder);
        SetEffect(trigger, realPosition, onTrigger, Recover(allWonder, onFinish));
    }

    public void SetWonderEffect(string? effectName, Vector3 realPosition, WonderBehavior? triggerWonder, Dictionary<int, WonderBehavior> allWonder,
        Action<int>? onTrigger = null, Action? onFinish = null)
    {
        SetWonderLayerToBack(triggerWonder, allWonder);
        // When no effect comes back, the layers are recovered here without relying on the
        // callback.
        if (SetEffect(effectName, realPosition, onTrigger, Recover(allWonder, onFinish)) is not { } effect) RecoverWonderLayer(allWonder);
        else if (effect.GetComponent<ObjectEffectLayerManager>() is { } layers) layers.SetWonderLayer(realPosition.X, realPosition.Z);
    }

    public void SetWonderLayerToBack(WonderBehavior? triggerWonder, Dictionary<int, WonderBehavior> allWonder)
    {
        foreach (var wonder in allWonder.Values)
        {
            // With triggerWonder null, the whole set steps back.
            if (wonder != null && wonder != triggerWonder) wonder.SetWonderImgLayerToBack();
        }
    }

    public void RecoverWonderLayer(Dictionary<int, WonderBehavior> allWonder)
    {
        foreach (var wonder in allWonder.Values)
        {
            if (wonder != null) wonder.RecoverWonderImgLayerToMiddle();
        }
    }

    /// <summary>
    /// The caller's onFinish runs while the wonders are still at the back. The dictionary is read
    /// when the action runs, so wonders added meanwhile are recovered too.
    /// </summary>
    private Action Recover(Dictionary<int, WonderBehavior> allWonder, Action? onFinish) => () =>
    {
        onFinish?.Invoke();
        RecoverWonderLayer(allWonder);
    };
}
