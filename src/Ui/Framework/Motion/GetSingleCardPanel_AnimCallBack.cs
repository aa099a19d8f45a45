using Engine;

namespace ZarnGame.Ui;

/// <summary>Tells the panel that shows a new card when its animation is over.</summary>
public class GetSingleCardPanel_AnimCallBack : Component
{
    [NotCopied] public Action? callBackToParent;

    public void AnimFinishCallBack() => callBackToParent?.Invoke();
}
