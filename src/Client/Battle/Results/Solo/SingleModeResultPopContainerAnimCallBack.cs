using Engine;

namespace ZarnGame.Client;

/// <summary>Passes the clip events of the solo result on to its popup.</summary>
public class SingleModeResultPopContainerAnimCallBack : Component
{
    [NotCopied] public Action? callBack_StartShowPoint;

    /// <summary>The points have been shown: the moment to tell of friends who were overtaken.</summary>
    [NotCopied] public Action? CheckSNRankUp;

    public void AnimCallBackStartShowPoint() => callBack_StartShowPoint?.Invoke();

    public void Anim_CheckSNRankUp() => CheckSNRankUp?.Invoke();
}
