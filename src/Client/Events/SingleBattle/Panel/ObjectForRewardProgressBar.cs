using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A reward step on a progress bar, ticked once it is reached.</summary>
[NeedsRect]
public class ObjectForRewardProgressBar : Component
{
    public float lastItemSize = 1.3f;

    [Part] private MissionRewardItem reward = null!;
    [Part] private SceneObject checkObject = null!;

    public void SetData(RewardContentExcelEntity? content, bool isLast)
    {
        reward.SetData(content);
        Transform.LocalScale = new Vector3(isLast ? lastItemSize : 1);
    }

    public void SetChecked(bool isChecked) => checkObject.Active = isChecked;
}
