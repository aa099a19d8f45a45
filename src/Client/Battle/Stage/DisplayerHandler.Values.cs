using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Numbers that jump up where something has changed, and the icons that fly from there to the counters.</summary>
public partial class DisplayerHandler
{
    /// <summary>Shows a change at a place of the stage. A change of 0 isn't shown, and calls nothing back.</summary>
    /// <param name="uiLastTime">Seconds until the number goes.</param>
    /// <param name="onFinishUI">The number has gone.</param>
    /// <param name="onReachUI">The first icon has arrived at the counter.</param>
    public void ShowValue(int playerIndex, int value, float uiLastTime, Vector3 position, EWordType str_type,
        Action? onFinishUI = null, Action? onReachUI = null, Sprite? overrideSprite = null, Material? overrideTrailMat = null) { }

    /// <summary>The same for a place of the interface.</summary>
    public void ShowValueUIToUI(int playerIndex, int value, float uiLastTime, Vector3 position, EWordType str_type, Action? onFinish = null) { }

    public void CreateGainResource_InUI(FinalRewardType rewardType, Vector3 position, int value)
    {
        if (rewardType is FinalRewardType.Money) ShowValue(0, value, 2, position, EWordType.RewardMoney);
        else if (rewardType is FinalRewardType.Diamond) ShowValue(0, value, 2, position, EWordType.RewardDiamond);
    }

    /// <summary>Removes a number when its time is over; the time stands still with the stage.</summary>
    public IEnumerator WaitForDisplayFinishAndCallBack(int uiId, float uiLastTime, Action? onFinishUI)
    {
        for (var shown = 0f; shown < uiLastTime;)
        {
            if (!isAnimPause) shown += Clock.FrameTime;
            yield return null;
        }
        RemoveUI(uiId);
        onFinishUI?.Invoke();
    }
}
