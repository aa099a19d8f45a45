using Engine;

namespace ZarnGame.Ui;

/// <summary>Passes events of its object's clips on to the panel around it.</summary>
public class AnimCallBack : Component
{
    [NotCopied] public Action? showAnimCallback;
    [NotCopied] public Action? hideAnimCallback;

    public void CallBack_Show() => showAnimCallback?.Invoke();

    public void CallBack_Hide() => hideAnimCallback?.Invoke();
}
