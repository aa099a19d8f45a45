/*
 * Starts icon flights under UI_Parent and hands the running effect back to the caller. Without a
 * UI_Parent the create methods return null and pass on none of the callbacks, so a caller must not
 * wait for them. The variants differ in how the icon is chosen and in which callbacks they take,
 * but each passes the action from Click, which leads to ConvergenceEffReachCallback at the end
 * point.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Icons that fly to a counter when something is gained, in and out of battle.</summary>
public partial class DisplayerHandler
{
    /// <summary>From a place of the stage.</summary>
    /// <param name="num">How much was gained.</param>
    public VundoConvergenceEffect? CreateConvergenceEffectBattleWorldToUI(int num, Vector3 startPos, Vector3 endPos, EWordType str_type,
        Sprite? overrideSprite = null, Material? overrideTrailMat = null, Action? onReach = null) =>
        UI_Parent is { } parent
            ? VundoConvergenceEffect.CreateBattleWorldToUI(parent, startPos, endPos, str_type, num,
                overrideSprite, overrideTrailMat, onReach, null, Click(endPos))
            : null;

    public VundoConvergenceEffect? CreateConvergenceEffectBattleUIToUI(int num, Vector3 startPos, Vector3 endPos, EWordType str_type, Action? onReach = null) =>
        UI_Parent is { } parent ? VundoConvergenceEffect.CreateBattleUIToUI(parent, startPos, endPos, str_type, num, onReach, null, Click(endPos)) : null;

    /// <summary>
    /// Click comes first in the combined delegate, so the wink and sound precede subCallback; a
    /// null subCallback leaves Click alone.
    /// </summary>
    public VundoConvergenceEffect? CreateConvergenceEffect2(int num, Vector3 startPos, Vector3 endPos, FinalRewardType rewardType,
        Action? reachCallback = null, Action? endCallback = null, Action? subCallback = null,
            Sprite? overrideSprite = null, Material? overrideTrailMat = null) =>
        UI_Parent is { } parent
            ? VundoConvergenceEffect.Create(parent, startPos, endPos, rewardType, num, reachCallback, endCallback,
                Click(endPos) + subCallback, overrideSprite, overrideTrailMat)
            : null;

    /// <summary>With any sprite.</summary>
    public VundoConvergenceEffect? CreateConvergenceEffectWithIconName(int num, Vector3 startPos, Vector3 endPos, string iconName,
        Action? reachCallback = null, Action? endCallback = null, Action? subCallback = null) =>
        UI_Parent is { } parent
            ? VundoConvergenceEffect.Create(parent, startPos, endPos, iconName, num, reachCallback, endCallback, Click(endPos) + subCallback)
            : null;

    /// <summary>Ends all flights, for a screen that covers the counters.</summary>
    public void FinishFlights()
    {
        if (UI_Parent is not { } parent) return;
        // ToList takes a copy, so flights that leave the hierarchy in Finish can't disturb the
        // loop.
        foreach (var flight in parent.Object.GetComponentsInChildren<VundoConvergenceEffect>().ToList()) flight.Finish();
    }

    /// <summary>An icon has arrived: a wink and a sound.</summary>
    public void ConvergenceEffReachCallback(Vector3 endPos)
    {
        // Z is dropped here; CreateNonBattleEffect keeps the effect's own Z and clears earlier
        // effects that have ended.
        CreateNonBattleEffect("ClickEffect", new Vector2(endPos.X, endPos.Y));
        AudioManager.Instance.PlaySound(TriggerEvent.ConvergenceEff);
    }

    /// <summary>
    /// The end point is fixed when the flight is created, so the wink appears there even if the
    /// counter has moved since.
    /// </summary>
    private Action Click(Vector3 endPos) => () => ConvergenceEffReachCallback(endPos);
}
